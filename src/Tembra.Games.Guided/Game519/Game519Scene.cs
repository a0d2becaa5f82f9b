/*
 * Builds a round game in which an animal on a framed sign is matched with one of two homes, while
 * each solved round adds a log to a beaver's pile. Build makes the sign first, because the
 * controller's frame hangs on it, and then hands the controller to the stage for reveals and
 * hints. The loop over the rounds scripts the animal's walk home. The ending swaps the logs for
 * the finished lodge, and the reunion repeats each round's frame colour through Frames.HueOf.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.Homes;

namespace Tembra.Games.Guided.Game519;

/// <summary>By the waterfall, the child finds each animal's home, while a beaver piles up logs for its own.</summary>
public sealed class Game519Scene() : GuidedScene(519, Setting.Waterfall, new AnimalHomes(level: 3))
{
    private const int Side = 220;
    /// <summary>
    /// Ten pixels more than the card on each side (240 against 220), so that the frame shows around
    /// it.
    /// </summary>
    private const int FrameSide = Side + 20;

    /// <summary>Where the animal is shown that looks for its home.</summary>
    private static readonly Vector2 SignPlace = new(0, 2.2f);

    /// <summary>
    /// Indexed by round, so there must be a place for each round: the first three lie on the ground
    /// and the last two rest over their gaps.
    /// </summary>
    private static readonly Vector2[] Logs =
    [
        new(0.6f, -1.3f),
        new(1.1f, -1.3f),
        new(1.6f, -1.3f),
        new(0.85f, -1),
        new(1.35f, -1),
    ];

    /// <summary>What the beaver makes of its logs.</summary>
    private static readonly Sprite Lodge = Composed.Painted(
        "beaver's lodge",
        280,
        190,
        canvas =>
        {
            // Rows of 5, 4, 3 and 2 logs, each centred and 38 above the one before. The bottom row
            // lies at x -96, -48, 0, 48 and 96, the next at -72, -24, 24 and 72, over the gaps.
            foreach (var (row, logs) in ((int, int)[])[(0, 5), (1, 4), (2, 3), (3, 2)])
                for (var place = 0; place < logs; place++)
                    canvas.DrawFitted(
                        Pictures.Log,
                        Composed.Around((place - (logs - 1) / 2f) * 48, 66 - row * 38, 68, 68)
                    );
            new Sketch(canvas).Bold(Forms.Arch(0, 92, 62, 66), Ink.Dusk, 5);
        }
    );

    public override Sprite Icon => Pictures.Beaver;

    protected override Line Story => new("The beaver wants to build a home!", "¡El castor quiere construir su casa!");

    protected override void Build(Stage stage)
    {
        var (card, size) = (Cards.Blank(Hue.White, Side, Side), new Vector2(Side / Screen.PixelsPerUnit));
        var (middle, _) = stage.SharedSubjects(new() { On = card, Area = Bounds.Around(SignPlace, size) }).Single();
        // The controller picks frameSprites[challenge - 1] for the middle, so the sprites must
        // stay in round order.
        var game = stage.Controller(
            new GP_Game_519_ChallengeController
            {
                middleFrame = new SceneObject("Frame", middle.Owner).Add(new SpriteRenderer()),
                frameSprites = stage.Each(round => Props.Frame(FrameSide, FrameSide, Frames.HueOf(stage, round))),
                greenFrame = Marks.Around(size),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = card,
                Size = size,
                Layout = Layout.At(new(-3.6f, -3.5f), new(3.6f, -3.5f)) with { Anchor = 0 },
                Children = [OptionPart.Mark, OptionPart.PicturePerRound],
            }
        );
        stage.RevealsAndHints(game);
        foreach (var round in stage.Rounds)
        {
            round.Options.ForEach(option => round.Question.Before.Show(option.Object.Part(OptionPart.Mark)));
            var animal = stage
                .Prop(round.Lesson.Shown[0], SignPlace, HomeCard.AnimalSize, round.Group, order: 30)
                .Hidden();
            // The sign turns into a blank card at the moment when the hidden animal appears in the
            // same place, so the animal seems to step out of its picture.
            round
                .Solved.Story.Signal(() => middle.Sprite = card.Sprite.Fitted(size.X, size.Y), "leave the sign")
                .Show(animal)
                .Move(animal, round.Right.Home + HomeCard.Doorstep, 0.7, hop: 0.8f)
                .Sound(Sounds.Hop);
        }
        var beaver = stage.Standing(Pictures.Beaver, new Vector2(-0.8f, -1.35f), size: 1.1f);
        stage.Every(round => round.Correct.Before).Play(beaver, Motions.Hop);
        var logs = stage.Earns(
            round => stage.Standing(Pictures.Log, Logs[round.Index], size: 0.68f, order: round.Number),
            Sounds.Thud
        );
        var lodge = stage.Standing(Lodge, new Vector2(1.3f, -1.4f), size: 2.8f).Hidden();
        // The logs go before the lodge enters, since both take up the same ground.
        Array.ForEach(logs, log => stage.Ending.Before.Hide(log));
        stage.Ending.Before.Enters(lodge);
        stage.Reunites(round => HomeCard.Of(round, Frames.HueOf(stage, round)), level: -3.6f, size: 1.85f, step: 2);
    }
}
