/*
 * Starts a backend for a school named in the settings and checks which accounts, schools and mails
 * result. StartFor puts a NewSchool into Options and restarts, and what earlier starts stored
 * carries over within a test. SignIn then takes the password that PasswordSentTo reads from the
 * mail in the outbox, so a teacher has to be admitted by StartFor before signing in.
 */
namespace Tembra.Server.Tests;

/// <summary>A real school whose settings were written after a first look at the demonstration.</summary>
public sealed class NewSchoolTests : BackendTest
{
    private const string Address = "ana@hillside.example";

    private int Accounts => Backend.Database.Number($"SELECT COUNT(*) FROM users");

    [Fact]
    public async Task Whoever_the_settings_name_gets_one_account_in_it_even_after_changing_its_address()
    {
        var before = Accounts;
        await StartFor("anna@hillside.example");
        await StartFor(Address);
        // Two addresses were named, so two accounts were added to those already counted in before.
        Assert.Equal(before + 2, Accounts);
        await SignIn(DemoSchool.TeacherEmail);

        await Send(
            "PUT user/update",
            """{"email":"ana@elsewhere.example","first_name":"Ana","last_name":"Ruiz"}""",
            await SignIn(Address, PasswordSentTo(Address))
        );
        // The settings still name the old address, which the account no longer has; a match by
        // current address alone would add a third account here.
        await StartFor(Address);
        Assert.Equal(before + 2, Accounts);

        // The school's name differs from the earlier one in case alone and must not add another
        // school.
        await StartFor("ben@hillside.example", "hillside preschool");
        await SignIn("ben@hillside.example", PasswordSentTo("ben@hillside.example"));
        Assert.Equal(2, Backend.Database.Number($"SELECT COUNT(*) FROM schools"));
    }

    /// <summary>
    /// The mail may have been written without the account, as it was by earlier versions, or the account without the
    /// mail.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_new_colleague_can_sign_in_although_the_computer_failed_as_she_was_admitted(bool hasMail)
    {
        const string colleague = "ben@hillside.example";
        await StartFor(Address);
        await Send("POST user/addeulalog", """{"eula_version":"1"}""", await SignIn(Address, PasswordSentTo(Address)));
        if (hasMail)
            File.WriteAllText(
                Path.Combine(Backend.Outbox, "first.txt"),
                File.ReadAllText(MailTo(Address)).Replace(Address, colleague)
            );
        else
        {
            // Admits her fully, then takes away the mail and the reset columns, so the next start
            // has to write a new mail. The UPDATE has no WHERE and clears Ana's row too.
            await StartFor(colleague);
            File.Delete(MailTo(colleague));
            Backend.Database.Execute($"UPDATE credentials SET reset_hash = NULL, reset_expires = NULL");
        }

        await StartFor(colleague);
        await SignIn(colleague, PasswordSentTo(colleague));
    }

    /// <summary>
    /// Single throws unless exactly one mail contains the address, so a second mail to the same
    /// teacher fails the test as well.
    /// </summary>
    private string MailTo(string address) =>
        Directory.GetFiles(Backend.Outbox).Single(mail => File.ReadAllText(mail).Contains(address));

    /// <summary>
    /// The password is the mail's last line; without Trim, a final line break would give an empty
    /// string.
    /// </summary>
    private string PasswordSentTo(string address) => File.ReadAllText(MailTo(address)).Trim().Split('\n')[^1];

    private Task StartFor(string teacher, string school = "Hillside Preschool")
    {
        Options = Options with { School = new NewSchool(school, teacher) };
        return Restart();
    }
}
