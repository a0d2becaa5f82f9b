/*
 * Maps account routes to handlers that check the request body, let Credentials decide on secrets,
 * and answer with data from Roster or the database. Both ways of signing in, and a password
 * change, end in SignedIn, which builds the reply from an account id and a token. The
 * forgotten-password route takes two calls: one mails a temporary password, the next trades it for
 * a new one. Handlers reject bad input by throwing a Refusal.
 */
using Tembra.Server.Classes;
using Tembra.Server.Storage;
using Tembra.Server.Web;

namespace Tembra.Server.Accounts;

/// <summary>Signing in and out, passwords, the licence log, and the user's own record.</summary>
internal sealed class AccountEndpoints(
    Database db,
    Credentials credentials,
    Roster roster,
    Outbox outbox,
    TimeProvider time
) : IEndpoints
{
    public void Map(Api api)
    {
        // These five routes are open to callers without a token; handlers of the others may read
        // call.Caller.
        api.Post("signin", SignIn, anonymous: true);
        api.Post("cleverauth", call => SignOn(SignOnService.Clever, call), anonymous: true);
        api.Post("classlinkauth", call => SignOn(SignOnService.ClassLink, call), anonymous: true);
        api.Post("user/sendotp", SendTemporaryPassword, anonymous: true);
        api.Post("user/otpvalidate", ResetPassword, anonymous: true);
        api.Get("checkauth", _ => "Signed in");
        api.Post("logout", SignOut);
        api.Post("user/changepassword", ChangePassword);
        api.Post("user/addeulalog", LogEula);
        api.Get("user/dashboard", call => new Payload(null, roster.Dashboard(call.Caller.Id)));
        api.Put("user/update", EditProfile);
    }

    private Payload SignIn(Call call)
    {
        // An unknown address gives id 0, which goes through the same password check, so the
        // refusal reads the same as for a wrong password.
        var id = credentials.FindAccount(call.Body.Text("email"));
        var resetRequired = CheckPassword(
            id,
            call.Body.Text("password"),
            whenWrong: "Your email address or password is incorrect."
        );
        // The token is issued only after CheckPassword has returned, since a refusal there leaves
        // by exception.
        return SignedIn(id, credentials.IssueToken(id), resetRequired);
    }

    /// <summary>
    /// FindSignOnCode gives 0 for an unknown code or an inactive account, and the pattern turns
    /// that into the refusal.
    /// </summary>
    private Payload SignOn(string service, Call call) =>
        credentials.FindSignOnCode(service, call.Body.Text("code")) is > 0 and var id
            ? SignedIn(id, credentials.IssueToken(id))
            : throw Refusal.SignIn("This sign-in link is not valid. Please sign in with your email address.");

    private string SignOut(Call call)
    {
        // Only the token of this request ends; sign-ins elsewhere keep theirs.
        credentials.Revoke(call.Caller.Token);
        return "Signed out";
    }

    /// <summary>The answer is the same for an unknown address, so that it does not tell who has an account.</summary>
    private object SendTemporaryPassword(Call call)
    {
        var email = call.Body.Name("emailormobile", "email address");
        if (credentials.FindAccount(email) is > 0 and var id)
            outbox.SendTemporaryPassword(email, credentials.IssueTemporaryPassword(id));
        return true;
    }

    private object ResetPassword(Call call)
    {
        var id = credentials.FindAccount(call.Body.Text("emailormobile"));
        // An expired code that matches throws its own refusal inside IsTemporaryPassword, so this
        // one covers codes that do not match.
        if (!credentials.IsTemporaryPassword(id, call.Body.Text("otp")))
            throw Refusal.SignIn("This code is wrong or has expired.");

        // Clears the temporary password as well, so a code works for one reset. A password under
        // six characters is refused before anything is written, and the code stays usable.
        credentials.SetPassword(id, call.Body.Text("password"));
        return true;
    }

    /// <summary>The caller keeps their token: the profile screen does not take up a new one.</summary>
    private Payload ChangePassword(Call call)
    {
        var (id, _, token) = call.Caller;
        CheckPassword(id, call.Body.Text("Oldpassword"), whenWrong: "Your current password is incorrect.");
        // Passing the token spares it while the user's other tokens are deleted.
        credentials.SetPassword(id, call.Body.Text("Newpassword"), token);
        return SignedIn(id, token);
    }

    /// <summary>
    /// RETURNING hands back the inserted row, with the user's id repeated as created_by.
    /// </summary>
    private Row LogEula(Call call) =>
        db.First(
            $"""
            INSERT INTO eula_logs (user_id, eula_version, kelbo_asset_id, createdAt)
            VALUES ({call.Caller.Id}, {call.Body.Name("eula_version", "licence version")},
                    {call.Body.Text("kelbo_asset_id")}, {time.GetUtcNow()})
            RETURNING *, user_id AS created_by
            """
        )!;

    private Row EditProfile(Call call)
    {
        var (body, id) = (call.Body, call.Caller.Id);
        // An id of 0 counts as not given; the update goes by the caller's id in either case.
        if (body.Int("id") != 0 && body.Int("id") != id)
            throw Refusal.NotYours("profile");

        var email = body.Name("email", "email address");
        if (!EmailAddress.IsUsable(email))
            throw Refusal.Invalid("The email address must be in the format name@example.com.");
        if (db.Exists($"SELECT 1 FROM users WHERE email = {email} AND id <> {id}"))
            throw Refusal.Invalid("Another account already uses this email address.");
        // Finds no row only when the address is changing. This must run before the update, after
        // which the new address would match and the old sign-on links would live on.
        if (!db.Exists($"SELECT 1 FROM users WHERE email = {email} AND id = {id}"))
            credentials.RevokeSignOnCodes(id);

        db.Execute(
            $"""
            UPDATE users SET email = {email}, first_name = {body.Name("first_name", "first name")},
                             last_name = {body.Name("last_name", "last name")}
            WHERE id = {id}
            """
        );
        return roster.User(id);
    }

    /// <summary>Refuses a wrong password, and tells whether a right one is only temporary.</summary>
    private bool CheckPassword(int id, string password, string whenWrong) =>
        !credentials.IsPassword(id, password)
        && (credentials.IsTemporaryPassword(id, password) ? true : throw Refusal.SignIn(whenWrong));

    /// <summary>
    /// Sends resetRequired as 1 or 0, and 1 only after signing in with a temporary password. The
    /// time zone is the whole hours of the offset, so +05:30 gives 5.
    /// </summary>
    private Payload SignedIn(int id, string token, bool resetRequired = false)
    {
        var user = roster.Dashboard(id);
        var data = new
        {
            id,
            token,
            role = user.Text("role"),
            resetRequired = resetRequired ? 1 : 0,
            time_zone_difference = time.GetLocalNow().Offset.Hours,
        };
        return new Payload(data, user);
    }
}
