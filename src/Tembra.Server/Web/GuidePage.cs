/*
 * Holds a whole HTML page as one constant, and beside it the fragments that point to some of its
 * sections. Site sends the text at the root address, and a link made of that address and a
 * fragment opens the page at the section whose id is the same word. The style rule for
 * section:target then colors that section. Browsers keep the fragment to themselves, so one reply
 * serves every such link. The compiler does not tie a fragment to its id, so the two must be
 * changed together.
 */
namespace Tembra.Server.Web;

/// <summary>
/// The page that stands in for a portal and a help site: for each link to them, what can be done in Tembra itself.
/// </summary>
internal static class GuidePage
{
    // Sections of the page, as the end of an address.
    public const string Reports = "#reports";
    /// <summary>
    /// Without the # this must equal a section's id in Html, as "#children" finds id="children". If
    /// none matches, the page still opens, but at its top and with nothing colored.
    /// </summary>
    public const string Children = "#children";
    public const string Profile = "#profile";
    public const string FirstSteps = "#first-steps";
    public const string Problem = "#problem";

    /// <summary>
    /// A raw string without interpolation, so the braces of the style rules need no doubling. The
    /// 60vh margin under the body leaves room to scroll a late section up the window when a link
    /// leads to it. The charset must stay UTF-8, because Site encodes the text so and sends no
    /// charset of its own.
    /// </summary>
    public const string Html = """
        <!doctype html>
        <html lang="en">
        <meta charset="utf-8">
        <title>Tembra</title>
        <style>
        body { font: 20px/1.5 sans-serif; max-width: 34em; margin: 8vh auto 60vh; padding: 0 1em; color: #263238 }
        h2 { font-size: 1.1em; margin: 0 } p { margin: .3em 0 }
        section { margin: .8em -1em; padding: .6em 1em; border-radius: .6em }
        section:target { background: #e3f2e8 }
        </style>
        <h1>Tembra is running on this computer</h1>
        <p>Classes, children and results are kept here. Orvalis, the web portal that some buttons name, is not connected, and
        there is no help site. This is what you can do in Tembra itself. Close this page to go back to it.</p>

        <section id="reports"><h2>See how the children are doing</h2>
        <p>The teacher's dashboard shows under each photo how many minutes a child has played, counting finished games.
        There are no other reports. Administrators ask the teacher.</p></section>

        <section id="children"><h2>Add or change a class, a child or a photo</h2>
        <p>The teacher does this: log in as the teacher and choose <b>Manage Children</b> on the dashboard. Parents and
        administrators ask the teacher. No child can be removed here, or linked to a parent.</p></section>

        <section id="profile"><h2>Change your own name, photo or password</h2>
        <p>Teachers choose <b>Manage Children</b> on the dashboard, and then <b>Edit Profile</b>. Everybody else can get a
        new password with <b>Forgot your password?</b> on the login page.</p></section>

        <section id="first-steps"><h2>Let a child play</h2>
        <p>Choose <b>Play Tembra</b>. The child touches their own photo, and then the photo once more. Where a teacher has
        several classes, the child touches theirs first.</p>
        <p>To come back from the children's pages, press the gear in the corner and then the numbers in the order that it
        names.</p></section>

        <section id="child-lock"><h2>Keep the device to one child</h2>
        <p>Turn on <b>Child Lock</b> on the dashboard, and then choose the child there. No other child can be chosen
        until you turn it off or close Tembra, or until nobody has played for a while. For a parent of several children, the lock keeps
        all of them from starting to play. A parent of one child needs no lock, and finds none.</p></section>

        <section id="learning-track"><h2>Choose what a class practices</h2>
        <p>A learning track keeps a class to the domains that you choose, from its start date to its end date. After that,
        Tembra chooses the games again.</p></section>

        <section id="problem"><h2>Report a problem</h2>
        <p>Log in, choose <b>Device Info and Updates</b>, then <b>Device Logs</b> and <b>Send Logs</b>. Your message stays on
        this computer, in the folder that is named there, for whoever looks after Tembra here.</p></section>
        </html>
        """;
}
