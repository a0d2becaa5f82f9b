/*
 * Stages a shadow riddle: every round lights a screen, shows a shadow on it, and lets the child
 * pick the thing that it belongs to. A right answer is tossed into the light, then its large
 * picture fades in over the shadow. Build writes these steps into each round and
 * Game405_ChallengeController does the fading, so beam, shadow and owner start unseen and appear
 * only through its signals.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game405;

/// <summary>
/// In the workshop, a lamp throws a shadow on a screen. The child finds its owner, and the shadow takes on its colours.
/// </summary>
public sealed class Game405Scene() : ChallengeScene(405, Setting.LunarWorkshop, new Shadows(level: 3))
{
    private const float ShadowSize = 2.9f;

    private static readonly Vector2 Middle = new(0, 2.1f);
    /// <summary>
    /// On the lamp's side of the screen, between its middle and the lamp.
    /// </summary>
    private static readonly Vector2 InTheLight = new(2.2f, 1.4f);

    private static readonly Sprite Sheet = Drawn.Sprite(
        "shadow screen",
        s =>
        {
            s.Line("M-190-170V-240M190-170V-240", Paints.Steel, 6);
            s.Bold(Box(-220, -150, 440, 310, 8), 0xC9C4E4, 0);
            s.Bold(Box(-240, -174, 480, 28, 14) + Box(-230, 152, 460, 14, 7), Paints.Cobalt, 4);
        }
    );

    private static readonly Sprite Lamp = Drawn.Sprite("spotlight on a stand", s => s.Spotlight(0, 0));

    private static readonly Sprite Beam = Drawn.Sprite(
        "pool of lamplight",
        s =>
        {
            s.Flat(Polygon(60, -132, 304, 66, 282, 132, 0, 144), Paints.Lemon.Alpha(0.35f));
            s.Flat(Disc(0, 0, 145), 0xFFF8D6);
        }
    );

    protected override Line Story => new("Welcome to my shadow show!", "¡Bienvenidos a mi teatro de sombras!");

    protected override void Build(Stage stage)
    {
        // Those who were on before take a bow.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => round.Lesson.Right[0].Picture),
            level: -3.7f,
            step: 2.2f
        );
        stage.EndsWith(Kept.Question);
        var smoke = Fx.Poof.At(new Vector2(0, -2.6f));
        (smoke.Area, smoke.Burst) = (new Vector2(8, 0.8f), 40);
        // Behind what comes out of it.
        (smoke.SortingLayer, smoke.Order) = (SortingLayer.Default, -1);
        var game = stage.Controller(
            new Game405_ChallengeController
            {
                smokePuff = smoke,
                objectsPop = Sounds.Pop,
                plimbo = stage.Cast.Host.Owner,
            }
        );
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Globe,
                Size = new(2.1f, 2.4f),
                Layout = Layout.Ground(-3.7f),
            }
        );

        stage.Prop(Sheet, Middle, order: -12);
        stage.Prop(Lamp, new Vector2(4.2f, -1.1f), order: -8);
        // One beam serves all rounds, while shadow and owner belong to a round's group.
        var beam = stage.Prop(Beam, Middle, order: -11).Unseen();
        foreach (var round in stage.Rounds)
        {
            // Shadow and owner share place and size. The orders rise from sheet -12 over beam -11
            // and shadow -10 to owner -9, so the owner covers its shadow as it fades in.
            var shadow = stage.Prop(round.Lesson.Shown[0], Middle, ShadowSize, round.Group, order: -10).Unseen();
            var owner = stage.Prop(round.Lesson.Right[0].Picture, Middle, ShadowSize, round.Group, order: -9).Unseen();
            round
                .Question.Before.Sound(Sounds.Click)
                .Signal(() => game.FadeInSpecificSprite(beam))
                .Signal(() => game.FadeInSpecificSprite(shadow));
            var lit = stage.Toss(round.Correct.Before, round.Right, InTheLight, size: 1.1f, round.Group);
            round.Correct.Before.Wait(Tossing.Time);
            round.FillsGap(() => lit.Active = true);
            // The tossed thing is hidden as the large owner appears, and the wait leaves a second
            // to look at it.
            round.Solved.After.Signal(() => game.FadeInSpecificSprite(owner)).Hide(lit).Sound(Sounds.Magic).Wait(1);
        }
        // Dims the beam to the effect manager's fadeValue before the next round lights it again.
        // After the last round it stays lit.
        foreach (var round in stage.Rounds.SkipLast(1))
            round.Correct.After.Signal(() => game.FadeOutSpecificSprite(beam));
    }
}
