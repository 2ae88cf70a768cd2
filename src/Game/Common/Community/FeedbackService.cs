using System.Runtime.InteropServices;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Community;

internal interface IFeedbackService
{
    /// <summary>Opens a mail to the makers, with what they need to know in it.</summary>
    void SendFeedback();
}

internal sealed class FeedbackService(
    ILocalizationProvider texts, IIdentificationProvider identification, ApplicationInfo application, OpenUrlService urls) : IFeedbackService
{
    private const string Subject = "[Tarnwick] Feedback", PleaseKey = "email.feedback.please";

    public void SendFeedback()
    {
        var body = $"\r\n{texts.Get(PleaseKey, suppressError: true)}:\r\nOperation System:{RuntimeInformation.OSDescription}" +
            $" \r\nDevice: {RuntimeInformation.ProcessArchitecture} \r\nBuild: {application.VersionText}\r\nUserId: {identification.UserId}\r\n";
        urls.OpenUrl($"mailto:{UrlConstants.SupportMail}?subject={Uri.EscapeDataString(Subject)}&body={Uri.EscapeDataString(body)}");
    }
}
