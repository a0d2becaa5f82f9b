using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game413;

/// <summary>
/// In the playroom, two things of a kind lie in a toy wagon. The child frames every photo that goes with them, and
/// those jump in.
/// </summary>
public sealed class Game413Scene() : ChallengeScene(413, Setting.Playroom, new Sorting(level: 1))
{
    private const int Examples = 2;
    private const double RollTime = 1.1;

    private static readonly Vector2 Rug = new(0, -3.3f);
    private static readonly float[] Seats = [-0.72f, 0.72f, -2.16f, 2.16f, 3.52f];

    private static readonly Sprite Wagon = Drawn.Sprite(
        "long toy wagon",
        s => s.FlatWagon(0, 0, 660, deck: 104, Paints.Cherry)
    );

    protected override Line Story => new("We are hanging up our pictures!", "¡Estamos colgando nuestros cuadros!");

    /// <summary>The third thing shown is one more to find, and from the third round there is yet another.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var kind = Lessons.Mathematics.Kind.All.First(kind => kind.Members.Contains(round.Right[0].Value));
        Sprite[] shown = [.. round.Shown.Take(Examples)];
        return round with
        {
            Question = new("Find all the pictures that go with these.", "Busca todo lo que va con este grupo."),
            Explanation = Wording.Says($"These are all {kind.Many.English}.", $"Son {kind.Many.Spanish}."),
            Shown = shown,
            Right = Choices.Of(
                kind.Members.Where(member => !shown.Contains(member.Sprite)).Take(challenge < 3 ? 2 : 3)
            ),
        };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 5,
                OnHue = FrameProps.Photo,
                Size = new(1.75f, 2.2f),
                Layout = Layout.WashingLine(2.9f),
            }
        );
        var reminders = stage.Each(round => round.Correction(Line.Empty));
        var game = stage.Controller(
            new Game_413_ChallengeController
            {
                mouthResolver1 = stage.Cast.Guest.Mouth,
                mouthResolver2 = stage.Cast.Host.Mouth,
                lightGreenFrames = [.. stage.Rounds[0].Options.Select(option => option.Object.Part(OptionPart.Mark))],
                sparkle = [.. stage.Rounds[0].Options.Select(option => Fx.Twinkle.At(option.Home))],
                incorrectAnsJumpTime = [.. reminders.Select(reminder => reminder.Start)],
                ttriumphantSound = Sounds.Fanfare,
            }
        );
        stage.RevealOptions = game.FadeInAllOption;

        var wagon = stage.Prop(Wagon, Rug, order: 4);
        foreach (var (round, reminder) in stage.Rounds.Zip(reminders))
        {
            var load = stage.DuringOnly(round, wagon);
            foreach (var (seat, example) in round.Lesson.Shown.Index())
                stage.Prop(example, Seat(seat), size: 1.5f, load);
            foreach (var (seat, option) in round.Options.Where(option => option.IsRight).Index())
                stage.Toss(round.Solved.Before, option, Seat(Examples + seat), size: 1.5f, load, order: 3);
            foreach (var option in round.Options.Where(option => !option.IsRight))
            {
                option.Data.overrideQuestionTimeOnTimeline = option.Feedback.Start;
                option.Feedback.Before.Play(option.Object, Motions.Wobble);
                option.Feedback.Speech.Clear().Say(option.Choice.Naming);
                option.Feedback.End = game.JumpAfterWiggle;
            }
            reminder.Before.Signal(game.FadeInAllOptions);
            round.Prepare(() => wagon.Position = Rug + 13 * Vector2.UnitX);
        }
        // It comes once the photos hang, and the question begins as it rolls to a stop.
        stage.Every(round => round.Question.Before).Wait(0.5).Move(wagon, Rug, RollTime).Wait(0.6);
        Steps
            .Together(stage.Rounds.SkipLast(1).Select(round => round.Solved.After))
            .Signal(game.FadeOutAllOptions)
            .Sound(Sounds.Whoosh)
            .Move(wagon, Rug - 13 * Vector2.UnitX, RollTime)
            .Wait(RollTime);

        // In the end there is one of every kind on the line, and the last ones are still in the wagon.
        stage.EndsWith(Kept.Question);
        foreach (var (photo, round) in stage.Rounds[^1].Options.Zip(stage.Rounds))
            stage.Ending.Before.Enters(stage.Prop(round.Right.Look!.Whole, photo.Home).Hidden());
    }

    /// <summary>The examples sit in the middle, and what is found beside them.</summary>
    private static Vector2 Seat(int place) => Rug + new Vector2(Seats[place], 1.9f);
}
