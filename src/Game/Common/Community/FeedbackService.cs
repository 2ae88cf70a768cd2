/*
 * Makes a mailto link with the system, processor, build and user id in its body and opens it, so
 * the letter is sent from the player's own mail program.
 */
using System.Runtime.InteropServices;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Community;

internal interface IFeedbackService
{
    /// <summary>Whether there is anybody to write to.</summary>
    bool IsPossible { get; }

    /// <summary>Opens a mail to the makers, with what they need to know in it.</summary>
    void SendFeedback();
}

internal sealed class FeedbackService(
    ILocalizationProvider texts, IIdentificationProvider identification, ApplicationInfo application, OpenUrlService urls, UrlConstants links,
    IEventLog log)
    : IFeedbackService
{
    private const string Subject = "[Tarnwick] Feedback", PleaseKey = "email.feedback.please", LogKey = "email.feedback.log";

    /// <summary>
    /// To be asked before SendFeedback, which does not check the address itself.
    /// </summary>
    public bool IsPossible => links.SupportMail.Length > 0;

    public void SendFeedback()
    {
        var body = $"\r\n{texts.Get(PleaseKey, suppressError: true)}:\r\nOperation System:{RuntimeInformation.OSDescription}" +
            $" \r\nDevice: {RuntimeInformation.ProcessArchitecture} \r\nBuild: {application.VersionText}\r\nUserId: {identification.UserId}\r\n";
        // The place of the event log is only named in the text, at {0} of the translation; the
        // file is not attached.
        if (log.Place is { } place) body += $"\r\n{string.Format(texts.Get(LogKey), place)}\r\n";
        // Escaped so that spaces, line breaks and signs such as & stay inside their field: "["
        // becomes %5B and "\r\n" becomes %0D%0A.
        urls.OpenUrl($"mailto:{links.SupportMail}?subject={Uri.EscapeDataString(Subject)}&body={Uri.EscapeDataString(body)}");
    }
}
