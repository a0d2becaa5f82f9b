/*
 * Stages rounds with two saucers of aliens, and a last one in which three big aliens board a
 * rocket. Groups builds a question round and returns its animators, which go to the controller in
 * round order. Boarding fills the last round once the controller exists. The small aliens are made
 * transparent and with their animators off, and the controller lets them appear. The ending shows
 * the passengers in their windows and flies the rocket away, so the last round is kept in view.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.Marking;
using Tembra.Games.Sets.Launches;
using static Tembra.Games.Assessment.Game007.Refresh_EE_Game_007ChallengeController;

namespace Tembra.Games.Assessment.Game007;

/// <summary>
/// On the moon, the child picks the flying saucer with more aliens, and at last sends three to their rocket.
/// </summary>
public sealed class Game007Scene()
    : CheckUpScene(7, Setting.Moon, new MostAndFewest(level: 1, Pictures.Alien, isPair: true))
{
    private const float AlienSize = 1.25f;
    private const int PerRow = 3;

    /// <summary>The others step back for a moment, but nobody goes.</summary>
    private const float Pale = 0.45f;

    private const double FlightTime = 2.5;

    private static readonly Vector2 LaunchPad = new(3.3f, -1.9f);
    private static readonly Vector2 FarOff = new(0.6f, 1.5f);
    /// <summary>
    /// Heights above the rocket's foot, in units. The drawing turns them into pixels with a minus,
    /// as up is negative there, and the passengers are placed by the same numbers, so windows and
    /// faces stay together.
    /// </summary>
    private static readonly float[] Windows = [1.96f, 2.84f, 3.72f];
    private static readonly Vector2[] Sides = [new(-2.65f, -1.3f), new(2.65f, -1.3f)];
    private static readonly Sprite Saucer = Drawn.Sprite(
        "flying saucer",
        s =>
        {
            s.Bold(Forms.Tube("M100 40L130 110H150", 12).Paired, new Ink(Palette.Gray), 2);
            s.Saucer(0, 26, 400, 340, 326, Paints.Lilac);

            // The upper deck, for whoever finds no room below.
            s.Bold(Forms.Box(44, -106, 8, 106).Paired, Paints.Lilac, 2);
            // Carries the second row, which Groups sets 1.4 units above the first. The two heights
            // have to change together.
            s.Bold(Forms.Box(-98, -113, 196, 12, 6), Paints.Lilac, 3);
        }
    );

    /// <summary>With an open hatch, and a window for each alien that comes on board.</summary>
    private static readonly Sprite Rocket = Drawn.Sprite(
        "rocket with an open hatch",
        s =>
        {
            s.Rocket(0, 0, 156, 440, Paints.Cherry);
            foreach (var window in Windows)
                s.Bold(Forms.Disc(0, -window * Screen.PixelsPerUnit, 33), Paints.Cobalt.Light(0.6f), 4);
            s.Bold(Forms.Arch(0, -40, 76, 74), Paints.Cobalt.Dark(0.5f), 5);
        }
    );
    /// <summary>
    /// Begins with "appear" once the animator is enabled: opaque after 0.2 seconds, full size after
    /// 0.4. The fading clips hold their last frame, so an alien stays pale until it is told to come
    /// back.
    /// </summary>
    private static readonly AnimationSet Alien = new AnimationSet(
        new AnimationClip("appear", 0.4f, ClipEnd.Hold)
            .Drive("", (alien, opacity) => alien.Opacity = opacity, (0, 0), (0.2f, 1))
            .Eased(Ease.OutBack)
            .Scale("", (0, 0.3f), (0.4f, 1))
    ).With(
        new AnimationClip("AL_Fade_Out", 0.4f, ClipEnd.Hold).Fade("", (0, 1), (0.4f, Pale)),
        new AnimationClip("AL_Fade_In", 0.4f, ClipEnd.Hold).Fade("", (0, Pale), (0.4f, 1))
    );

    protected override Line Story => new("The aliens have landed!", "¡Llegaron los extraterrestres!");

    /// <summary>
    /// Tied to the controller, which treats challenge 6 as the boarding. That leaves five rounds
    /// with a question.
    /// </summary>
    protected override int RoundCount => FinalOpportunity;

    public override Sprite Icon => Creatures.Critter(Hue.Green);

    protected override void Build(Stage stage)
    {
        var final = stage.Rounds[^1];
        var rocket = stage.Prop(Rocket, LaunchPad, parent: final.Group).OnShadow();
        // Holds the passengers, hidden until the ending, when the big aliens have gone to the
        // hatch.
        var cabin = new SceneObject("Cabin", rocket).Hidden();
        // The last round has no groups and is skipped. Entry 0 belongs to challenge 1, which is
        // how the controller reads the array.
        var game = stage.Controller(
            new Refresh_EE_Game_007ChallengeController
            {
                challengeAliens = [.. stage.Rounds.SkipLast(1).Select(round => Groups(stage, round))],
                EndAliens =
                [
                    .. Windows.Select(
                        (height, i) =>
                            Arriving(stage, cabin, LaunchPad + new Vector2(0, height - 0.31f), 0.7f, i + PerRow)
                    ),
                ],
                endGamePosition = new SceneObject("Hatch", rocket) { LocalPosition = new Vector2(0, 0.9f) },
                HostChar = stage.Cast.Host.Owner.Require<HostController>(),
            }
        );
        // The controller's QuestionId reads this, and gives the last opportunity 0 instead of the
        // first.
        stage.Rules.isFirstOppTutorial = true;
        stage.HowToPlay = Patter.TapIt;
        foreach (var round in stage.Rounds)
            round.Correct.End = game.CorrectAnswerFinished;
        Boarding(stage, final);
        stage.EndsWith(Kept.LastRound);
        stage
            .Ending.Before.Show(cabin)
            .Sound(Sounds.Rocket)
            .Show(stage.Flame(rocket))
            .Move(rocket, FarOff, FlightTime)
            .Scale(rocket, 0.45f, FlightTime);
    }

    private static ChallengeAliens Groups(Stage stage, StagedRound round)
    {
        var saucers = Array.ConvertAll(
            Sides,
            side => stage.Prop(Saucer, side, parent: round.Group).AsOption().Framed(stage)
        );
        round.OfferSides(saucers[0], saucers[1]);
        // Waits as long as the larger group can take to arrive: 5 aliens at 0.6 seconds at most
        // make 3. A shorter wait could start the question before all can be counted.
        round.Question.Before.Wait(LongestArrival * round.Options.Max(option => (int)option.Choice.Value));
        return new(Group(0), Group(1));

        Animator[] Group(int side)
        {
            var count = (int)round.Options[side].Choice.Value;
            // Rows of three, each centred on its own length. Five aliens stand at -1.2, 0 and 1.2
            // below, and at -0.6 and 0.6 on the deck above.
            return
            [
                .. Enumerable
                    .Range(0, count)
                    .Chunk(PerRow)
                    .SelectMany(
                        (row, level) =>
                            row.Select((_, i) => new Vector2(1.2f * (i - (row.Length - 1) / 2f), 1.4f * level))
                    )
                    .Select(offset => Arriving(stage, round.Group, Sides[side] + offset, AlienSize, round.Number)),
            ];
        }
    }

    private static Animator Arriving(Stage stage, SceneObject parent, Vector2 at, float size, int hue)
    {
        var alien = stage.Prop(Creatures.Critter(Hue.At(hue)), at, size, parent, order: 12);
        // Without this the alien would stand in full view until its animator is enabled, and then
        // vanish to appear again.
        alien.Opacity = 0;
        return alien.Add(new Animator { States = Alien, Enabled = false });
    }

    private static void Boarding(Stage stage, StagedRound round)
    {
        var invitation = new Line(
            "Time to fly home! Tap the big aliens to send them to the rocket.",
            "¡Hora de volver a casa! Toca los extraterrestres grandes para mandarlos al cohete."
        );
        // Nothing is asked in this round, so the invitation replaces both the question and the
        // prompt.
        round.Question.Speech.Clear().Say(invitation);
        round.Prompt.Speech.Clear().Say(invitation);
        round.Correct.Speech.Clear().Sound(Sounds.SlideUp).Wait(1.2);
        for (var place = 0; place < PerRow; place++)
        {
            // Hues 3, 4 and 5 are also those of the passengers, so each big alien is seen again at
            // a window.
            var picture = Creatures.Critter(Hue.At(place + PerRow));
            var alien = stage.Standing(picture, new Vector2(-4 + 2.25f * place, -3.6f), 2.3f, round.Group).AsOption();
            // The controller sends the alien to the hatch with this animation, so it has to be
            // there.
            alien.Animated(Motions.Breathe).Require<TransformAnimation>().speed = 8;
            var option = round.Offer(alien, new Choice(place, picture, Line.Empty), isRight: true);
            // The controller sets tappedOnce whether the child taps or the alien leaves by itself,
            // so the turn counts as made in both cases.
            round.Turns.Add(new Turn(Move.Tap(alien)) { IsMade = () => option.Record.tappedOnce });
        }
    }
}
