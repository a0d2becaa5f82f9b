/*
 * Sets up a spelling game on the ice, with letter blocks as options and a board that shows a word
 * with a gap. Frames come before the controller, which requires their sprites, and the boards are
 * kept so that their last part can be replaced by the finished word. The penguin's trip to the
 * igloo runs alongside as the measure of progress.
 */
using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game546;

/// <summary>On the ice, the child mends words with letter blocks, and a penguin hops home to its igloo.</summary>
public sealed class Game546Scene() : GuidedScene(546, Setting.Ice.Without("igloo"), new MissingLetter(level: 1))
{
    public override Sprite Icon => Pictures.Penguin;

    protected override Line Story =>
        new("Each word we finish takes the penguin closer to home!", "¡Cada palabra acerca al pingüino a su casa!");

    protected override void Build(Stage stage)
    {
        var frames = new Frames(
            stage,
            Holders.Block,
            new()
            {
                Size = new(2.2f),
                Layout = Layout.Ground(-3.8f, width: 9),
                RightAt = Frames.HintAt(1),
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_546_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.RevealsOneByOne(game);
        stage.PointOutOptions(game.WiggleObject);
        stage.LeavesHintRocking();

        var boards = stage.Subjects(new() { Area = new(new(-4.4f, 0.9f), new(4.4f, 3.5f)), OnLine = true });
        // The last object on a round's board holds the gap and gives way to the whole word in the
        // child's language, so a lesson here needs a passage and its board at least one object.
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][^1], Lettering.Of(round.Lesson.Passage![Language]));
        stage.Reunites(
            round => Cards.Labelled(round.Lesson.Shown[0], round.Lesson.Passage![Language], Hue.At(round.Index)),
            level: -3.9f,
            size: 2
        );
        stage.Standing(Pictures.Igloo, new Vector2(-2.9f, -1.2f), size: 2.2f, order: -3);
        // The penguin covers 6.3 in all, from x 4.4 to -1.9, and stops 1 short of the igloo's
        // centre at -2.9.
        stage.Travels(
            stage.Standing(Pictures.Penguin, new Vector2(4.4f, -1.3f), size: 1.6f),
            new Vector2(-1.9f, -1.3f),
            Sounds.Hop,
            hop: 0.5f
        );
    }
}
