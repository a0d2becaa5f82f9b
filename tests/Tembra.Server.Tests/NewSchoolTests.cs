namespace Tembra.Server.Tests;

/// <summary>A real school whose settings were written after a first look at the demonstration.</summary>
public sealed class NewSchoolTests : BackendTest
{
    private const string Address = "ana@hillside.example";

    private int Accounts => Backend.Database.Number($"SELECT COUNT(*) FROM users");

    [Fact]
    public async Task It_is_made_once_beside_what_is_there_even_when_its_first_address_was_wrong()
    {
        var before = Accounts;
        await StartFor("anna@hillside.example");
        await StartFor(Address);
        Assert.Equal(before + 2, Accounts);
        await SignIn(DemoSchool.TeacherEmail);

        var mail = Directory.GetFiles(Backend.Outbox).Select(File.ReadAllText).Single(text => text.Contains(Address));
        var token = await SignIn(Address, mail.Trim().Split('\n')[^1]);
        await Send("POST user/addeulalog", """{"eula_version":"1"}""", token);
        await Send(
            "PUT user/update",
            """{"email":"ana@elsewhere.example","first_name":"Ana","last_name":"Ruiz"}""",
            token
        );
        await StartFor(Address);
        Assert.Equal(before + 2, Accounts);
    }

    private Task StartFor(string teacher)
    {
        Options = Options with { School = new NewSchool("Hillside Preschool", teacher) };
        return Restart();
    }
}
