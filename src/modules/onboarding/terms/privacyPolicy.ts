/** The headings of the privacy policy. The texts are placeholders for the company's own texts. */
export const privacyPolicy: string = `
<p><b>Política de Privacidade</b></p>
<p><b>Aplicativo Tavelmira</b></p>
<p>Em vigor desde 26 de junho de 2020.</p>
<p>Ao marcar a caixa de aceite no cadastro, você concorda com esta política. Ela pode mudar; a versão em vigor é a que está disponível no aplicativo.</p>
<h2>O aplicativo</h2>
<p>Esta seção descreve o aplicativo a que esta política se aplica.</p>
<h2>Como os dados pessoais são coletados e para quais finalidades</h2>
<ol>
<li><b>Diretamente, pelo que você informa.</b> Esta parte lista os dados do cadastro e para que servem.</li>
<li><b>Automaticamente, por dados de navegação.</b> Esta parte lista os dados de uso e para que servem.</li>
<li><b>Automaticamente, por dados de localização.</b> Esta parte diz quando a localização é usada.</li>
<li><b>Diretamente, por sua autorização.</b> Esta parte lista os acessos que dependem do seu consentimento.</li>
<li><b>Direta ou indiretamente, de terceiros.</b> Esta parte lista os dados recebidos de outras fontes.</li>
</ol>
<h2>Com quem os dados são compartilhados</h2>
<p>Esta seção lista quem recebe os dados e por quê.</p>
<h2>Por quanto tempo os dados são mantidos</h2>
<p>Esta seção informa os prazos de guarda.</p>
<h2>Direitos do titular dos dados</h2>
<p>Esta seção lista os direitos do titular e a quem ele pode recorrer.</p>
<p>Esta política complementa os Termos de Uso.</p>
`;
