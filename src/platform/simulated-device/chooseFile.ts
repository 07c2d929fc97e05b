/** Gives a file of the simulated phone, or lets the user choose one in the browser. Null if cancelled. */
export async function chooseFile(simulated: string | null, type: string): Promise<File | null> {
  if (simulated === '') return openDialog(type);
  if (simulated === null) return null;
  const content = await (await fetch(simulated)).blob();
  return new File([content], `arquivo.${content.type.split('/')[1]}`, { type: content.type });
}

function openDialog(accept: string): Promise<File | null> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.hidden = true;
    const finish = () => {
      input.remove();
      resolve(input.files?.[0] ?? null);
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    document.body.append(input);
    input.click();
  });
}
