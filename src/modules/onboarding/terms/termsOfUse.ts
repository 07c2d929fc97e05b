/** The headings of the terms of use. The texts are placeholders for the company's own texts. */
export const termsOfUse: string = `
<p><b>Termos de Uso</b></p>
<p><b>Aplicativo Tavelmira</b></p>
<p>Em vigor desde 26 de junho de 2020.</p>
<p>Ao marcar a caixa de aceite no cadastro, você concorda com estes termos. Eles podem mudar; a versão em vigor é a que está disponível no aplicativo.</p>
<h2>1. O aplicativo e quem pode usá-lo</h2>
<p>Esta seção descreve o aplicativo e quem pode usá-lo.</p>
<h2>2. Cadastro do usuário</h2>
<p>No cadastro são pedidos:</p>
<ul>
<li>nome completo;</li>
<li>CPF;</li>
<li>e-mail e celular de contato;</li>
<li>foto, <i>opcional</i>.</li>
</ul>
<p><b>Quem presta informações falsas responde por suas consequências.</b></p>
<h2>3. Regras de uso do aplicativo</h2>
<p>Esta seção reúne as regras de uso.</p>
<h2>4. Propriedade intelectual</h2>
<p>Esta seção trata dos direitos sobre o conteúdo do aplicativo.</p>
<h2>5. Limitação de responsabilidade</h2>
<p>Esta seção define os limites da responsabilidade pelo uso do aplicativo.</p>
<h2>6. Alteração e remoção de conteúdo</h2>
<p>Esta seção diz quando o conteúdo pode ser alterado ou removido.</p>
<h2>7. Funcionalidades do aplicativo</h2>
<p>Esta seção descreve o que o aplicativo oferece.</p>
<h2>8. Duração e revogação do acesso</h2>
<p>Esta seção diz por quanto tempo o acesso vale e quando ele termina.</p>
<h2>9. Privacidade e proteção de dados pessoais</h2>
<p>O tratamento dos dados pessoais está descrito na Política de Privacidade.</p>
<h2>10. Disposições gerais</h2>
<p>Esta seção reúne as demais disposições.</p>
<h2>11. Lei aplicável e foro</h2>
<p>Esta seção indica a lei aplicável e o foro competente.</p>
`;
