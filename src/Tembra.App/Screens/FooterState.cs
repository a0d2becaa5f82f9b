using System.Globalization;
using Tembra.App.Screens.Overlay;
using Tembra.Art.Theme;
using Tembra.Engine.Net;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>
/// The strip under the adults' screens: copyright, version, and the way to the licence and privacy pages.
/// </summary>
public sealed class FooterState : Row
{
    /// <summary>The room that screens leave for it.</summary>
    public const float Thickness = 56;

    private static readonly (string Word, string Mark)[] TestServers =
    [
        ("qa", " QA"),
        ("dev", " Dev"),
        ("staging", " Stg"),
    ];

    private readonly Label copyrightText = new Footnote(Documents.Copyright(Clock.Now.Year));

    /// <summary>
    /// Children touch whatever there is, and could not leave the small print, so it asks for a grown-up first. There
    /// the footer lies on grass, and is darker.
    /// </summary>
    public bool IsAmongChildren
    {
        get;
        set
        {
            field = value;
            foreach (var label in Descendants().OfType<Label>())
                label.TextColor =
                    value ? Shades.Text
                    : label is Footnote ? Shades.Muted
                    : Shades.PrimaryDeep;
        }
    }

    public FooterState()
    {
        (Name, Anchor, Height, Gap, Padding) = (
            "Footer",
            Anchor.BottomEdge,
            Thickness,
            Space.Medium,
            new(Space.Wide, 0, Space.Wide, Space.Tiny)
        );
        AppLogs.DebugWithTimestamp("App Version:  " + TembraApp.Version);
        var marks = TestServers.Where(server => Constants.BASE_URL.Contains(server.Word)).Select(server => server.Mark);
        Children =
        [
            copyrightText,
            new Footnote("Version " + TembraApp.Version + string.Concat(marks)),
            new Spacer(),
            new LinkButton("EULA") { IsAside = true, Clicked = OnCLickEULA },
            new LinkButton("Privacy Policy") { IsAside = true, Clicked = OnCLickPrivacyPolicy },
        ];
    }

    /// <summary>
    /// A tablet's own clock is often wrong, so the year comes from the maker's web site when it answers.
    /// </summary>
    internal async Task GetDateFromNetwork()
    {
        var reply = await Http.Send(WebCall.Download(Constants.no_internet_kelbo_Web_Address));
        if (DateTime.TryParse(reply.Headers.GetValueOrDefault("date"), CultureInfo.InvariantCulture, out var date))
            copyrightText.Text = Documents.Copyright(date.Year);
    }

    private void OnCLickEULA() => Open(overlayController!.eulacanvas);

    private void OnCLickPrivacyPolicy() => Open(overlayController!.privatePolicy);

    private void Open(DocumentPage page)
    {
        if (IsAmongChildren)
            overlayController!.parentalGateController.SetParentalSucessAction(page.Open);
        else
            page.Open();
    }
}
