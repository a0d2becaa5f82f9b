/*
 * Builds a game of feelings on balloons, with a rabbit that travels towards a hedgehog as answers
 * are found. Build makes the controller and frames, then gives the rounds their signposts and
 * spoken clues, and lastly places the two animals. They share the height Path, and the ending
 * starts from where the rabbit's travel stops, so the positions belong together.
 */
namespace Tembra.Games.Guided.Game565;

/// <summary>
/// Balloons with faces float over the meadow, and each feeling that is found brings a rabbit nearer to its friend.
/// </summary>
public sealed class Game565Scene() : GuidedScene(565, Setting.Meadow, new Feelings(level: 3))
{
    private const float Path = -3.4f;

    protected override Line Story => new("The rabbit misses its friend.", "El conejo extraña a su amigo.");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_565_ChallengeController());
        stage.FramedOptions(
            game,
            Holders.Balloon,
            new()
            {
                Size = new(4.4f),
                Layout = Layout.Arc(y: 1, rise: 0.7f),
                Motion = Motions.Bob,
            },
            OptionPart.Picture
        );
        stage.Reunites(round => round.Answer, level: 0.7f, step: 2.2f, size: 3);
        // A signpost is made just for rounds whose lesson has something in Told. It belongs to the
        // round's group.
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } told)
                stage.Standing(
                    FrameShapes.Signpost(Hue.Orange).With(told),
                    new Vector2(1.7f, -1.75f),
                    size: 2.3f,
                    round.Group,
                    order: -2
                );
        foreach (var round in stage.Rounds)
        {
            // The new section is stored as RunsOnInto, so the question leads straight into it, and
            // clue is the same object, filled below with a pause and the hint.
            var clue = round.Question.RunsOnInto = round.Section("clue", game => game.PromptFinished);
            clue.Speech.Wait(0.5).Say(round.Lesson.Hint);
        }
        stage.PointsOutAfterHint(game.OptionWiggle);

        var friend = stage.Standing(Pictures.Hedgehog, new Vector2(-3.9f, Path), size: 1.8f);
        // A negative X scale mirrors the hedgehog, so that it faces the other way.
        friend.Scale = new Vector2(-1, 1);
        var rabbit = stage.Standing(Pictures.Rabbit, new Vector2(4.2f, Path), size: 1.9f);
        stage.Travels(rabbit, new Vector2(-1.9f, Path), Sounds.Hop, hop: 0.9f);
        // The rabbit's travels end at x -1.9 and the hedgehog waits at -3.9. Both now move right,
        // to 1 and -1, which leaves them side by side around the middle.
        stage
            .Ending.Before.Move(friend, new Vector2(-1, Path), seconds: 0.8, hop: 0.5f)
            .Move(rabbit, new Vector2(1, Path), seconds: 0.8, hop: 0.5f);
        stage.Rounds[^1].Correct.After.Effect(Fx.Hearts, new Vector2(-2.8f, -1.8f)).Play(friend, Motions.Hop).Wait(1);
    }
}
