/*
 * Sets up a pattern game in which the child fills the last place of a row and a caterpillar gains
 * a ring for each round. Build lays out the boards, the options and the caterpillar, and then
 * wires the controller's sparkle and mouth changes into the timeline. At the end, the repeating
 * part of each pattern is shown on cards in rows of three.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game194;

/// <summary>In the meadow, the child finishes patterns, and a caterpillar grows longer with each.</summary>
public sealed class Game194Scene() : GuidedScene(194, Setting.Meadow, new Patterns(level: 2))
{
    private static readonly Vector2 Head = new(-2.7f, -1.15f);

    private static readonly Sprite Face = Drawn.Sprite(
        "caterpillar head",
        s => s.CaterpillarHead(0, 0, 48, Paints.Lemon)
    );

    public override Sprite Icon => Pictures.Caterpillar;
    protected override Line Story =>
        new("Patterns make this caterpillar grow!", "¡Los patrones hacen crecer a esta oruga!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_194ChallengeController());
        var boards = stage.Subjects(new() { Area = new(new(-5, 1.3f), new(5, 3.6f)), OnLine = true });
        // The gap is the last picture on each round's board. It is filled with the first of the
        // lesson's shown values, which also appears on the cards at the end.
        foreach (var round in stage.Rounds)
            stage.FillsGap(round, boards[round.Index][^1], round.Lesson.Shown[0]);
        stage.Options(new() { Size = new(2.2f), Layout = Layout.Ground(y: -3.85f, width: 9) });
        stage.Prop(Face, Head, order: 3).Animated(Motions.Sway);
        // The caterpillar starts with this one ring, 0.9 to the right of the head and drawn just
        // behind it.
        stage.Prop(Ring, Head + Vector2.UnitX * 0.9f, order: 2);
        // Each new ring goes one place further right and one layer further back. Round 1 puts it
        // 1.8 from the head at order 1, round 2 puts it 2.7 away at order 0, so neither covers the
        // ring before it.
        stage.Earns(
            round =>
                stage
                    .Prop(Ring, Head + Vector2.UnitX * 0.9f * (round.Number + 1), order: 2 - round.Number)
                    .Animated(Motions.Breathe),
            Sounds.Pop
        );
        // The controller's rules change mouths by signal, so the timeline has to ask for the
        // second speaker here and for the first again before the ending.
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        // The sparkle is left to the timeline as well, and without this signal a right answer
        // would have none.
        stage.Every(round => round.Correct.Before).Signal(game.playParticleSystem);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        // What repeats in each pattern.
        foreach (var (row, finished) in stage.Rounds.Chunk(3).Index())
            stage.Reunites(
                finished.Select(round => Cards.Blank(Hue.At(round.Index), 340, 144).With(round.Lesson.Shown[0])),
                level: -2.7f - 1.35f * row,
                step: 3.2f,
                size: 3
            );
    }

    /// <summary>All are alike, since a pattern of theirs would look like the one that is asked for.</summary>
    private static Sprite Ring => Drawn.Sprite("caterpillar ring", s => s.CaterpillarRing(0, 1, 41, Paints.Lemon));
}
