namespace Brevane.Toolkit;

/// <summary>Shows web pages and writes mails. An address of any other kind might start a program, so it is left alone.</summary>
/// <param name="open">Hands an address to the player's browser.</param>
public sealed class OpenUrlService(Action<Uri> open)
{
    private static readonly string[] Schemes = [Uri.UriSchemeHttp, Uri.UriSchemeHttps, Uri.UriSchemeMailto];

    public void OpenUrl(string? url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && Schemes.Contains(address.Scheme)) open(address);
    }
}
