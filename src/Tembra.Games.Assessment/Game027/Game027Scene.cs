namespace Tembra.Games.Assessment.Game027;

/// <summary>In the tree house, books stand on a table, and the child finds a part of a book.</summary>
public sealed class Game027Scene() : CheckUpScene(27, Setting.TreeHouse, new BookParts(level: 1))
{
    protected override Line Story => new("It is story time!", "¡Es la hora del cuento!");

    public override Sprite Icon => Pictures.OpenBook;

    /// <summary>A book has four sides, so the last question asks for one by what it is for.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge < RoundCount ? round : new BookParts(level: 2).Rounds(Language, RoundCount, Number)[^1];

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game_027_OverrideScript());
        stage.Options(new() { Size = new(2.9f, 3.4f), Layout = Layout.Table(-1.9f) });
        stage.Reunites(round => round.Answer, level: -1.9f, size: 1.75f);
    }
}
