/*
 * Holds the wording of the licence and the privacy policy as constants, and builds the scrolling
 * frame in which such a text is read. The texts carry bold tags, which only turn into headings
 * because Reader gives its label a markup style; shown in a plain label, the tags would be
 * visible.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Overlay;

/// <summary>The legal texts.</summary>
internal static class Documents
{
    public const string EulaTitle = "End-User License Agreement";
    /// <summary>
    /// The licence refers to the policy by this name in its fifth section, so the two have to
    /// change together.
    /// </summary>
    public const string PrivacyTitle = "Privacy Policy";

    /// <summary>
    /// In a raw string the indentation of the closing quotes is cut from each line, and text
    /// indented less does not compile. Line breaks in the source are kept in the text, so each
    /// paragraph stays on one line.
    /// </summary>
    public const string Eula = """
        This agreement is between you and Kelbo, the maker of Tembra. By accepting it you agree to the terms below, for yourself and for the school or family that you act for.

        <b>1. What you may do</b>
        You may install Tembra on your devices and let the children in your care play it, for as long as your account is active.

        <b>2. What you may not do</b>
        Do not sell or rent out your account, use it to reach other people's data, or disturb the service.

        <b>3. Your account</b>
        Keep your password to yourself. You answer for what is done with your account, so log out on devices that others use.

        <b>4. Children</b>
        Tembra is meant to be used with an adult close by. Add a child's name or photo only if the child's parent or guardian allows it.

        <b>5. Information</b>
        Tembra records how each child plays, in order to choose the next games and to report progress. The Privacy Policy says what is kept.

        <b>6. No guarantee</b>
        Tembra supports teaching and does not replace it. Its reports are not a diagnosis. As far as the law allows, it is provided as it is, without warranty.

        <b>7. Changes and ending</b>
        When this agreement changes, you will be asked to accept it again. You may end it at any time by logging out and removing Tembra.
        """;

    /// <summary>
    /// This tells users which data is kept, where and why. A change to what is stored or sent has
    /// to be matched here.
    /// </summary>
    public const string Privacy = """
        This page says what Tembra keeps and why.

        <b>About adults</b>
        Your name, email address, role and photo, so that you can log in and look after the children in your care.

        <b>About children</b>
        The name, birth date, grade, language and photo that a grown-up enters, and the avatar and drawings that the child makes. The photo lets a child who cannot read find their own place.

        <b>About play</b>
        Which games were played, the answers given and how long they took. These choose the next games and make up the progress reports.

        <b>About the device</b>
        Its model, system, network details and identifiers, the account that is in use on it, and logs of what the application did, so that faults can be found. An account may have a name, an email address and a phone number.

        <b>Where it is kept</b>
        On the Tembra server that the device is set up to use, and on this device until you have logged out and everything has been sent.

        <b>Advertising</b>
        Tembra shows no advertising.

        <b>Your choices</b>
        A child's teacher can correct the child's details, in Tembra or in the school's own lists. To have them removed, ask whoever looks after that server.
        """;

    /// <summary>
    /// The caller supplies the year; DocumentPage takes it from the clock when it is built, so the
    /// notice does not change while that page exists.
    /// </summary>
    public static string Copyright(int year) => $"© {year} Kelbo. All rights reserved.";

    /// <summary>A text in a frame that scrolls, also with the arrow keys.</summary>
    public static ScrollView Reader(string text, float height, float keyStep) =>
        new Scroller
        {
            Name = "Document",
            Height = height,
            Padding = Space.Large,
            Focusable = true,
            KeyStep = keyStep,
            Look = new(new Box(Shades.Page, Space.ControlRadius)),
            Children = [new Label(text, TypeScale.Body.WithMarkup())],
        };
}
