namespace Tembra.Games.Challenge.Game536;

/// <summary>
/// In the playroom, the child answers a question about each little story, while a teddy bear listens along.
/// </summary>
public sealed class Game536Scene() : ChallengeScene(536, Setting.Playroom, new StoryQuestions(level: 2))
{
    private const float ShelfLevel = 0.3f;
    private const float BookThickness = 0.42f;

    protected override Line Story =>
        new("The teddy bear wants to hear some stories!", "¡El osito quiere escuchar unos cuentos!");

    protected override void Build(Stage stage)
    {
        stage.Shelf(800, new Vector2(0, ShelfLevel), order: -12);
        stage.Subjects(new() { On = ReadingArt.OpenBook, Area = new(new(-4.4f, 0.25f), new(1.6f, 3.5f)) });
        var game = stage.Controller(new Game_536_ChallengeController());
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.6f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        stage.Every(round => round.Correct.After).Signal(game.playRewardAnimations);
        stage.Reunites(round => round.Answer, level: -3.5f, size: 1.7f);

        // The bear sits on the books that have been read, and so rises with each.
        var pile = new Vector2(3.4f, ShelfLevel);
        Vector2 OnTopOf(int books) => pile + Vector2.UnitY * BookThickness * books;
        var bear = stage.Prop(Pictures.TeddyBear.Sprite.WithPivot(0.5f, 0.04f), pile, size: 1.7f, order: 1);
        foreach (var round in stage.Rounds)
        {
            round.Solved.After.Move(bear, OnTopOf(round.Number), seconds: 0.5, hop: 0.6f);
            round.Prepare(() => bear.Position = OnTopOf(round.Index));
        }
        stage.Earns(
            round => stage.Prop(ReadingArt.ClosedBook(Hue.At(round.Index)), OnTopOf(round.Index)),
            Sounds.PageTurn
        );
    }
}
