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
        Assert.Equal(before + 2, Accounts);
        await SignIn(DemoSchool.TeacherEmail);

        await Send(
            "PUT user/update",
            """{"email":"ana@elsewhere.example","first_name":"Ana","last_name":"Ruiz"}""",
            await SignIn(Address, PasswordSentTo(Address))
        );
        await StartFor(Address);
        Assert.Equal(before + 2, Accounts);

        await StartFor("ben@hillside.example", "hillside preschool");
        await SignIn("ben@hillside.example", PasswordSentTo("ben@hillside.example"));
        Assert.Equal(2, Backend.Database.Number($"SELECT COUNT(*) FROM schools"));
    }

    private string PasswordSentTo(string address) =>
        Directory
            .GetFiles(Backend.Outbox)
            .Select(File.ReadAllText)
            .Single(text => text.Contains(address))
            .Trim()
            .Split('\n')[^1];

    private Task StartFor(string teacher, string school = "Hillside Preschool")
    {
        Options = Options with { School = new NewSchool(school, teacher) };
        return Restart();
    }
}
