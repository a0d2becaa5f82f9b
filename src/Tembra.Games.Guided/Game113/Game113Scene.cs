/*
 * Puts the words on swimming ducks and lets a duckling join a row for every word found. The ducks'
 * Swimming animations answer to the trigger names that the controller fires, so the clips and the
 * controller depend on each other. Build creates the controller and the options first, then the
 * ducklings, and finally adds sounds, splashes and the closing movement to each round.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game113;

/// <summary>
/// On the pond, ducks swim by with words on their sides, and a duckling hops from each one found into its row.
/// </summary>
public sealed class Game113Scene() : GuidedScene(113, Setting.Pond, new SightWords(level: 1))
{
    private const float Depth = -0.6f;
    private const double GrowingTime = 0.8;

    private static readonly Holder Duck = new(
        "swimming duck",
        250,
        200,
        Composed.Around(12, 42, 150, 74),
        s =>
        {
            s.Flat(Oval(0, 82, 122, 16), Ink.White.Alpha(0.45f));
            s.Bold(Oval(-100, -48, 21, 10), new Ink(Palette.Orange), 3);
            s.Bold(
                Curve("M-92 30Q-92-10-40-8H50Q90-6 116-30Q126 90 20 90H-30Q-92 90-92 30Z")
                    + Disc(-56, -56, 38)
                    + Curve("M-93-48V30H24V-8Q-14-10-19-50Z"),
                Ink.White,
                5
            );
            s.Flat(Curve("M-62 34Q-62 4-24 4H62Q92 4 108-8Q116 76 24 80H-16Q-62 78-62 34Z"), 0xE3EDF8);
            s.Flat(Disc(-68, -64, 6), Ink.Dusk);
            s.Flat(Disc(-52, -44, 8), new Ink(Palette.Pink).Alpha(0.5f));
        }
    );
    /// <summary>
    /// Surface starts where Dive ends, 0.6 down and invisible, so the change from one to the other
    /// shows no jump. Dive has to hold its last frame, or the duck would show again before it is
    /// told to come up.
    /// </summary>
    private static readonly AnimationSet Swimming = new AnimationSet(Motions.Bob).With(
        new AnimationClip(GP113_ChallengeController.Dive, 0.5f, ClipEnd.Hold)
            .Move("", (0, 0, 0), (0.5f, 0, Depth))
            .Fade("", (0, 1), (0.5f, 0)),
        new AnimationClip(GP113_ChallengeController.Surface, 0.5f)
            .Move("", (0, 0, Depth), (0.5f, 0, 0))
            .Fade("", (0, 0), (0.5f, 1))
    );

    public override Sprite Icon => Pictures.Duck;
    protected override Line Story => new("The ducks have brought us words!", "¡Los patos nos trajeron palabras!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Controller(new GP113_ChallengeController());
        stage.Options(
            new()
            {
                On = Duck,
                Size = new(2.9f),
                Layout = Layout.Arc(y: -1.55f, rise: -0.2f, width: 8.9f),
            }
        );
        // The controller's OnStart requires an Animator on each option of the first challenge, and
        // this is where they get it.
        stage.Rounds[0].Options.ForEach(duck => duck.Object.Add(new Animator { States = Swimming }));
        var ducklings = stage.Gathers(
            round =>
                stage.Prop(round.Answer, new Vector2(stage.InRow(round, step: 1.3f), -3.2f), size: 1.15f, order: 3),
            Sounds.Chirp
        );
        foreach (var (round, duckling) in stage.Rounds.Zip(ducklings))
        {
            // At the end the row spreads from steps of 1.3 to 1.7 and rises from -3.2 to -2.75
            // while the ducklings grow to 1.4, which needs the wider spacing. Move and Scale share
            // one duration so that they finish together.
            stage
                .Ending.Before.Move(duckling, new Vector2(stage.InRow(round, step: 1.7f), -2.75f), GrowingTime)
                .Scale(duckling, 1.4f, GrowingTime);
            round.Correct.Before.Sound(Sounds.Quack).Play(round.Right.Object.Parent!, Motions.Hop);
            // The splash appears one unit below the duck's home, about where it meets the water.
            foreach (var duck in round.Options.Where(option => !option.IsRight))
                duck.Feedback.Before.Effect(Fx.Splash, duck.Home - Vector2.UnitY).Sound(Sounds.Splash).Wait(0.4);
        }
    }
}
