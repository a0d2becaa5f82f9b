/*
 * Builds a machine with three jars, where the knobs are the options and the gumballs above them
 * only show the numbers. Build lays out the props and the puff sections first, because the
 * controller is handed the gumballs, their pictures by round and the start times of the puffs. It
 * then hooks the controller's methods into the script of the rounds. BlowBubble adds the ending, a
 * chain of puffs in which either a tap or the passing of time leads to the next one.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game667;

/// <summary>
/// In the city, the child buys the gumball with the greatest or least number, and blows a huge bubble.
/// </summary>
public sealed class Game667Scene() : ChallengeScene(667, Setting.City, new GreatestAndLeast(level: 4))
{
    private const float CandySize = 1.9f;
    private const float GumSize = 1.3f;
    private const double Patience = 5;
    /// <summary>
    /// The machine stands here, and what belongs to it is placed by adding to this height: the
    /// knobs at -3.45 + 2.25 = -1.2, the gumballs at -3.45 + 5.3 = 1.85.
    /// </summary>
    private static readonly Vector2 Foot = new(0, -3.45f);

    /// <summary>The mouth of the child who looks at the machine, from which the bubble grows towards it.</summary>
    private static readonly Vector2 Mouth = new(6.36f, -2.13f);

    /// <summary>Beside the gumballs that have been bought.</summary>
    private static readonly Vector2 GumPlace = new(2.95f, -2.75f);
    /// <summary>
    /// Jars, knobs and gumballs are all laid out from these, so a place in this array is also the
    /// index of an option and of the gumball that goes with it.
    /// </summary>
    private static readonly float[] Columns = [-3, 0, 3];
    /// <summary>
    /// Each size gets its own section, start time and ending turn, so a size added here adds a
    /// puff.
    /// </summary>
    private static readonly float[] BubbleSizes = [0.8f, 1.3f, 1.8f];

    private static readonly Sprite Machine = Drawn.Sprite(
        "gum machine",
        s =>
        {
            s.Shadow(0, -26, 400);
            foreach (var column in Columns)
            {
                using var _ = s.At(column * Screen.PixelsPerUnit, 0);
                s.Bold(Disc(0, -410, 114), 0xDDF3FF, 3);
                s.Bold(Box(-46, -546, 92, 34, 14), Paints.Cherry, 4);
                // The balls fan out in steps of 21 degrees, from -63 to 63. Their outer edge is 92
                // + 16 = 108 from the centre, which keeps them within the jar's radius of 114.
                for (var ball = 0; ball < 7; ball++)
                    s.Put(
                        one => one.Bold(Disc(0, 92, 16), new Ink(Hue.At(ball).Color), 2),
                        0,
                        -410,
                        degrees: 21 * (ball - 3)
                    );
            }
            s.Bold(Box(-372, -304, 744, 304, 26), Paints.Cherry, 8);
            s.Flat(Box(-372, -284, 744, 14), Paints.Lemon);
            s.Flat(Box(-300, -86, 600, 66, 22), Paints.Cherry.Dark(0.5f));
        }
    );

    private static readonly Sprite Knob = Composed.Drawn(
        "gum machine knob",
        150,
        150,
        s =>
        {
            s.Bold(Disc(0, 0, 70), Paints.Steel.Light(0.55f), 4);
            s.Flat(Disc(0, 0, 56), Paints.Steel.Light(0.8f));
            s.Bold((Disc(0, -34, 19) + Disc(0, 34, 19) + Box(-12, -34, 24, 68)).Rounded(6), Paints.Lemon, 4);
            s.Flat(Disc(0, 0, 7), Paints.Lemon.Dark(0.4f));
        }
    );

    public override Sprite Icon => Pictures.Candy;

    protected override Line Story => new("This machine is full of gumballs!", "¡Esta máquina está llena de chicles!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Answers);
        stage.NeverFadesOptions();
        (stage.Keyboard, stage.Effects.fadeValue) = (new Override_Game_667_KeyboardAccessibility(), 0.6f);
        stage.HowToPlay = new("Tap the knob under your answer.", "Toca el botón que está debajo de tu respuesta.");
        var machine = stage.Prop(Machine, Foot, order: -9);
        stage.DealsOnto(Array.ConvertAll(Columns, x => KnobUnderJar(stage, x, machine)), _ => Knob);
        // The sections must exist before the controller, which takes their start times as the
        // targets of the taps on the gum.
        var puffs = Array.ConvertAll(BubbleSizes, _ => stage.Script.Section("puff"));
        // The pink gumballs only hold the places until OnChallengeStarting gives them the pictures
        // of the round. A picture's hue comes from round index plus place, and the gumball that is
        // gathered uses the same sum: in the round with index 2, a right answer at place 1 has hue
        // 3 in both.
        var game = stage.Controller(
            new Override_Game_667_ChallengeController
            {
                TopCandies = Array.ConvertAll(
                    Columns,
                    x => stage.Prop(Sweets.Gumball(Hue.Pink), new Vector2(x, Foot.Y + 5.3f), CandySize, machine)
                ),
                OpportunityWiseTopCandiesList = stage.Each(round => new OpportunityWiseTopCandies([
                    .. round.Options.Select(
                        (option, place) =>
                            Sweets
                                .Gumball(Hue.At(round.Index + place))
                                .With(option.Choice.Picture)
                                .Fitted(CandySize, CandySize)
                    ),
                ])),
                knobRattleSound = Sounds.Spin,
                EndGameGumClickTimings = Array.ConvertAll(puffs, puff => puff.Start),
            }
        );
        // The gumballs are not options themselves, so the controller has to show them along with
        // the knobs.
        stage.RevealOptions = game.FadeInCandies;
        // Without their numbers, which might be smaller than all that the machine offers.
        stage.Gathers(
            round =>
                stage.Prop(
                    Sweets.Gumball(Hue.At(round.Index + round.Options.IndexOf(round.Right))),
                    new Vector2(stage.InRow(round, 0.93f), Foot.Y + 0.66f),
                    size: 0.85f,
                    machine,
                    order: 20
                ),
            Sounds.Drop
        );
        stage.Every(round => round.Correct.Before).Gesture(stage.Cast.AvatarFront.Require<Rig>(), Gestures.Clap);
        // The right knob stays turned through the praise and goes back before the next question.
        stage.Every(round => round.Correct.After).Signal(game.ResetAllKnobRotation);
        BlowBubble(stage, game, puffs);
    }

    /// <summary>A child may as well tap the jar, up to its lid.</summary>
    private static SceneObject KnobUnderJar(Stage stage, float x, SceneObject machine)
    {
        var knob = stage.Prop(Knob, new Vector2(x, Foot.Y + 2.25f), parent: machine).AsOption();
        knob.ReachingUp(heights: 2.95f).Require<BoxCollider>().Size *= new Vector2(1.52f, 1);
        return knob;
    }

    private static void ClearNumbers(Stage stage, Override_Game_667_ChallengeController game)
    {
        // The last round has index Count - 1, so this sum repeats its hues: the gumballs keep
        // their colours and lose only the numbers.
        foreach (var (place, candy) in game.TopCandies.Index())
            candy.Picture().Sprite = Sweets
                .Gumball(Hue.At(stage.Rounds.Count - 1 + place))
                .Sprite.Fitted(CandySize, CandySize);
    }

    /// <summary>A child who only watches sees the bubble grow all the same.</summary>
    private static void BlowBubble(Stage stage, Override_Game_667_ChallengeController game, Section[] puffs)
    {
        // The same sprite serves for the gum and the bubble. The bubble is fitted to one unit, so
        // its scale is its size, and its pivot near the right edge lies on the mouth, which makes
        // it grow to the left.
        var pink = Sweets.Gumball(Hue.Pink).Sprite;
        var gumball = stage.Prop(pink, GumPlace, GumSize, order: 30).Touchable().Hidden();
        var gum = gumball.Add(new Game_667_EndGameGumInteractionManager { challengeController = game });
        // It hangs down a little, so that the child's eyes stay free.
        var bubble = stage.Prop(pink.Fitted(1, 1).WithPivot(0.945f, 0.727f), Mouth);
        (bubble.Picture().SortingLayer, bubble.Scale) = (SortingLayer.Foreground, Vector2.Zero);
        var waiting = stage.InvitesAfterwards(new("Tap the gum to blow a bubble!", "¡Toca el chicle para inflarlo!"));
        waiting
            .Before.Signal(() => ClearNumbers(stage, game), "clear the numbers")
            .Signal(game.FadeInCandies)
            .Signal(game.ShowSideAvatar)
            .Show(gumball);
        // The variable moves on to the section just added, so the next wait hangs on the puff
        // before it, and after the loop it stands for the last puff.
        foreach (var (count, puff) in puffs.Index())
        {
            // If no tap comes within this time, the script runs into the puff by itself. A tap
            // jumps to the same start, so both ways play the same steps and raise the count there.
            waiting.After.Wait(Patience);
            waiting = waiting.Then(puff);
            puff.Before.Sound(Sounds.SlideUp)
                .Signal(game.ShowSideAvatar)
                .Signal(() => bubble.ScaleTo(BubbleSizes[count], 0.5).Ease(Ease.OutBack), "blow")
                .Wait(0.2)
                .Signal(gum.IncreaseClickCount);
            // A turn applies only at its own count, so the one for the second puff is open after
            // one puff has been counted and closes after the next.
            stage.Key.Ending.Add(
                new Turn(Move.Tap(gumball)) { When = () => gumball.Active && gum.clickCount == count }
            );
        }
        waiting
            .After.Wait(1)
            .Hide(bubble)
            .Hide(gumball)
            .Signal(game.ShowFrontAvatar)
            .Sound(Sounds.Pop)
            .Effect(Fx.Confetti, Mouth - Vector2.UnitX, scale: 2)
            .Wait(0.6);
        // The ending is chained on last, so that it follows the burst of the bubble.
        waiting.Then(stage.Ending);
    }
}
