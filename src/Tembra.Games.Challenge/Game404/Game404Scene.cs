/*
 * Stages a memory game: four things are named on a table, a wand hides one in smoke, and the child
 * picks which is gone. Build writes two passes of the wand into every round, one that hides the
 * thing with the question and one that brings it back once the round is solved. Both signal
 * Game_404_Override, which switches one poof shared by all rounds, so each activation is paired
 * with a later deactivation.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game404;

/// <summary>
/// By the waterfall, a wand makes one of four things vanish from a table. The child remembers it, and it is back.
/// </summary>
public sealed class Game404Scene() : ChallengeScene(404, Setting.Waterfall, new WhatIsMissing(level: 2))
{
    private const float TableTop = 0.35f;
    private const float ThingSize = 1.7f;
    private const double WandTime = 0.6;

    /// <summary>By then the smoke is thick enough to step out of.</summary>
    private const double HiddenTime = 0.25;

    private static readonly Vector2 WandRest = new(0, 3.5f);

    private static readonly Sprite MagicTable = Drawn.Sprite(
        "conjurer's table",
        s =>
        {
            s.Shadow(0, 142, 210);
            s.Bold(Box(125, 20, 26, 122, 6).Paired, Paints.Timber, 3);
            s.Bold(Box(-340, -6, 680, 58, 14), Paints.Lilac.Dark(0.25f), 6);
            // Eight stars, from -280 to 280, leave a margin of 60 at each end of a table top that
            // is 680 wide.
            for (var x = -280; x <= 280; x += 80)
                s.Flat(Forms.Star(x, 22, 13), Paints.Lemon);
        }
    );

    public override Sprite Icon => Pictures.Wand;

    protected override Line Story => new("My wand is playing tricks again!", "¡Mi varita está haciendo travesuras!");

    protected override void Build(Stage stage)
    {
        var poof = Fx.Poof.CreateHidden().Owner;
        var game = stage.Controller(
            new Game_404_Override { poof = poof, SparkleEffect = Fx.Twinkle.CreateHidden().Owner }
        );
        // Both fades are left to the timeline, which brings the options in only after the thing
        // has vanished.
        stage.Effects.shouldOptionsFadeInOnStart = stage.Effects.shouldCorrectOptionsFadesBeforeChallengeEnds = false;
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                OnHue = FrameProps.MagicHat,
                Size = new(2.1f, 2.9f),
                Layout = Layout.Ground(-3.9f),
            }
        );

        stage.Prop(MagicTable, new Vector2(0, TableTop), order: -9);
        stage.Reunites(round => round.Right.Choice.Picture, TableTop, step: 1.65f, size: 1.5f);
        var wand = stage.Prop(Pictures.Wand, WandRest, size: 1.4f, order: 8).Animated(Motions.Bob);
        foreach (var round in stage.Rounds)
        {
            var things = round.Lesson.Quantities.Select(one => one.Thing).ToList();
            // Places 0 to 3 stand at x -3, -1, 1 and 3. IndexOf finds the first match, so two
            // equal things in a round would stand on one spot.
            var props = things.ConvertAll(thing =>
                stage.Standing(thing, new Vector2(2 * things.IndexOf(thing) - 3, TableTop), ThingSize, round.Group)
            );
            var vanishing = props[things.IndexOf((Thing)round.Right.Choice.Value)];
            round.AlsoPulledTo.Add(vanishing);
            var middle = vanishing.Position + Vector2.UnitY * ThingSize / 2;
            // The poof is shared, so every round moves it to its own vanishing thing first.
            round.Prepare(() => poof.Position = middle);

            foreach (var (thing, prop) in things.Zip(props))
                round.Question.Before.Play(prop, Motions.Hop).Say(Wording.Named(thing));
            // Waits as long as the move takes, so that the smoke starts when the wand has arrived.
            round
                .Question.Before.Move(wand, middle + new Vector2(0.7f, 1.3f), WandTime)
                .Wait(WandTime)
                .Signal(game.ActivateGameobject)
                .Sound(Sounds.Poof)
                .Hide(vanishing)
                .Wait(0.8)
                .Signal(game.deactivateGameobject)
                .Move(wand, WandRest, WandTime)
                .Signal(game.FadeInAllOptionSprites);
            round
                .Solved.Before.Move(wand, middle + new Vector2(0.7f, 1.3f), WandTime / 2)
                .Wait(WandTime / 2)
                .Play(wand, Motions.SideToSide)
                .Signal(game.ActivateGameobject)
                .Sound(Sounds.Magic)
                .Wait(HiddenTime)
                .Show(vanishing)
                .Play(vanishing, Motions.Hop);
            round.Solved.After.Signal(game.deactivateGameobject).Move(wand, WandRest, WandTime);
        }
        // Wrong options come back to full strength here, or fade to nothing when the challenge has
        // all its right answers.
        stage.Every(round => round.Correct.After).Signal(game.deactivateSparkleGameobject).Signal(game.FadeOptionsIn);
    }
}
