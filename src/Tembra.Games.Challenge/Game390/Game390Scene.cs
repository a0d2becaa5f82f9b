/*
 * Stages a riddle show in which one beam of light is shared by all rounds. While a question opens,
 * the beam travels from guest to guest and the controller dims the others as each is named; then
 * it fades out and the guests stand equally lit. A right answer or a skip brings it back. The
 * beam's moves and the controller's fades are separate steps on the same timeline, so their order
 * in Build keeps them together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game390.Game_390_ChallengeControllerOverride;

namespace Tembra.Games.Challenge.Game390;

/// <summary>
/// On a stage in the park, a spotlight introduces three guests, and the child finds the one that a riddle is about.
/// </summary>
public sealed class Game390Scene() : ChallengeScene(390, Setting.Park.Without("bench"), new Riddles(level: 2))
{
    /// <summary>
    /// The height of the boards. Theatre, guests and beam all stand on it, so a change moves them
    /// together.
    /// </summary>
    private const float Boards = -2.6f;

    /// <summary>Its pivot is the middle of its boards.</summary>
    private static readonly Sprite Theatre = Drawn.Sprite(
        "open-air theatre",
        s =>
        {
            s.Shadow(0, 96, 440);
            s.Flat(Box(-400, -470, 800, 460), 0x4B3A82);
            s.Bold(Box(-420, 0, 840, 96, 8), new Ink(Palette.Wood).Dark(0.2f), 8);
            s.Bold(Box(-426, -34, 852, 56, 10), new Ink(Palette.Wood), 5);
            s.Flat((Star(160, -390, 30) + Star(250, -310, 18)).Paired, Paints.Lemon);
            s.Curtains(0, -480, 832, 450, Paints.Cherry);
        }
    );

    /// <summary>
    /// The pool of light lies at the pivot, so placing the beam at a guest's place on the boards
    /// lights that guest's feet.
    /// </summary>
    private static readonly Sprite Beam = Drawn.Sprite(
        "spotlight beam",
        s =>
            s.Flat(
                Polygon(-22, -436, 22, -436, 124, -6, -124, -6) + Oval(0, -6, 124, 22),
                new Ink(0xFFF3B0).Alpha(0.55f)
            )
    );

    public override Sprite Icon => Pictures.Microphone;

    protected override Line Story => new("Welcome to the riddle show!", "¡Bienvenidos a la función de adivinanzas!");

    protected override void Build(Stage stage)
    {
        // The fades last as long as the beam's trip in Spotlight, 0.35, so dimming and moving keep
        // the same pace.
        var game = stage.Controller(new Game_390_ChallengeControllerOverride { optionFadeSpeed = 0.35f });
        stage.OwnSubjects();
        stage.Prop(Theatre, new Vector2(0, Boards), order: -10);
        var riddle = stage.Prop(Lettering.Of("?", Palette.Yellow), new Vector2(0, 1.6f), size: 3.2f, order: -9);
        stage.Options(
            new()
            {
                OnHue = Holders.Block,
                Size = new(2.5f),
                Layout = Layout.Ground(Boards, width: 9),
                Mark = Marks.Star,
            }
        );
        var beam = stage.Prop(Beam, new Vector2(stage.Rounds[0].Options[0].Home.X, Boards), order: -8).Hidden();
        // Needed in the first round only: each later one begins with the beam already faded in by
        // the correct or the skip section before it.
        stage.Rounds[0].Question.Before.Show(beam);
        stage.Every(round => round.Question.Before).Fade(riddle, 1);
        stage.Every(round => round.Solved.Before).Fade(riddle, 0);
        stage.Ending.Before.Fade(beam, 0);
        stage.Reunites(round => round.Answer, Boards, step: 1.65f, size: 1.6f);
        stage.Every(round => round.Prompt.Before).Signal(game.SetVariablesForPrompt);

        foreach (var round in stage.Rounds)
        {
            // States count from 1, so index 0 asks for state 1. The others are dimmed only after
            // the beam has arrived and waited.
            foreach (var (index, option) in round.Options.Index())
                Spotlight(round.Question.Before, AllLit, option.Home.X)
                    .Wait(0.4)
                    .Signal(() => game.OpportunityWiseFadeOptions(index + 1), "spotlight an option")
                    .Say(Wording.Named((Thing)option.Choice.Value));
            // Lights everyone again, so that no guest stands out, and takes the beam to the centre
            // before it fades.
            Spotlight(round.Question.Before, AllLit, 0).Fade(beam, 0);
            round.Question.Before.Wait(0.4);
            // The beam moves while it is still invisible and fades in at the right guest, so its
            // path gives no sweep across the others.
            round
                .Correct.Before.Move(beam, new Vector2(round.Right.Home.X, Boards), 0.3)
                .Fade(beam, 1)
                .Sound(Sounds.Applause);
            round.Correct.After.Signal(game.FadeOutAllOptions);
            round.Skip.After.Fade(beam, 1);
        }

        // Appends to the given steps and returns them for chaining. All guests are lit first,
        // because the next spotlight dims the others but does not brighten its own.
        Steps Spotlight(Steps steps, int state, float x) =>
            steps
                .Signal(() => game.OpportunityWiseFadeOptions(state), "light all options")
                .Move(beam, new Vector2(x, Boards), 0.35);
    }
}
