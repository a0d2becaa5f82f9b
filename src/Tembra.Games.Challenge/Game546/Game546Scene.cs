/*
 * Lets the child complete words with letter blocks while two penguins travel to an igloo. The
 * setting's own igloo is left out, because Build stands one where the journey ends. The last piece
 * of each round's board is the gap, and it is filled with the lesson's passage in the current
 * language. That passage must be present, as the closing cards read it too.
 */
namespace Tembra.Games.Challenge.Game546;

/// <summary>
/// On the ice, the child mends words with letter blocks, and a penguin and its chick hop home to their igloo.
/// </summary>
public sealed class Game546Scene() : ChallengeScene(546, Setting.Ice.Without("igloo"), new MissingLetter(level: 1))
{
    public override Sprite Icon => Pictures.Penguin;
    protected override Line Story =>
        new("Each word we finish takes the penguin closer to home!", "¡Cada palabra acerca al pingüino a su casa!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_546_ChallengeController());
        var boards = stage.Subjects(new() { Area = new(new(-4.6f, 0.8f), new(4.6f, 3.5f)), OnLine = true });
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][^1], Lettering.Of(round.Lesson.Passage![Language]));
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Block,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.Reunites(
            round => Cards.Labelled(round.Lesson.Shown[0], round.Lesson.Passage![Language], Hue.At(round.Index)),
            level: -3.9f,
            size: 2
        );
        stage.Standing(Pictures.Igloo, new Vector2(-2.9f, -1.2f), size: 2.2f, order: -3);
        var penguin = stage.Standing(Pictures.Penguin, new Vector2(4.4f, -1.3f), size: 1.6f);
        // The chick hangs on the penguin and needs no journey of its own. It keeps 1 unit to the
        // left, so when the penguin stops at -1.9 the chick is at -2.9, level with the igloo.
        stage.Standing(Pictures.Penguin, penguin.Position - Vector2.UnitX, size: 0.9f, penguin);
        stage.Travels(penguin, new Vector2(-1.9f, -1.3f), Sounds.Hop, hop: 0.5f);
    }
}
