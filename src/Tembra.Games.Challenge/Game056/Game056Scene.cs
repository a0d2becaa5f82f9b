using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game056;

/// <summary>
/// At the campsite, a shadow falls on a hanging sheet, and the child drags over the thing that makes it.
/// </summary>
public sealed class Game056Scene() : ChallengeScene(56, Setting.Campsite, new Shadows(level: 2))
{
    /// <summary>Of each thing and of its shadow, so that one can be held up to the other.</summary>
    private const float ThingSize = 2.4f;
    private static readonly Vector2 Middle = new(0, 1.6f);

    /// <summary>
    /// From the middle of a shadow to the thing that casts it, behind which its edge can still be seen.
    /// </summary>
    private static readonly Vector2 BeforeSheet = new(-0.2f, -0.16f);

    private static readonly Sprite Rod = Drawn.Sprite(
        "rod of a puppet",
        s => s.Flat(Forms.Box(-4, 0, 8, 262), Paints.Bark)
    );

    private static Sprite Sheet =>
        Composed.Drawn(
            "shadow sheet",
            480,
            500,
            s =>
            {
                s.ShadowSheet(0, -8, 388, 306, ground: 248, Paints.Bark);
            }
        );

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story => new("It is time for our shadow show!", "¡Es hora de nuestro teatro de sombras!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game056_OverrideScript());
        stage.Rules.timeoutType = TimeoutCategory.AutoComplete;
        stage.OwnSubjects();
        // Those who were on before take a bow.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => round.Lesson.Right[0].Picture),
            level: -3.7f,
            step: 2.2f
        );
        stage.EndsWith(Kept.LastRound);
        stage.HowToPlay = new Line("Drag it onto its shadow.", "Arrastra tu respuesta a su sombra.");
        var sheet = stage.Prop(Sheet, Middle, order: -9);
        sheet.Add(new BoxCollider { Size = new(4.6f, 3.6f), TakesPointer = false });
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(ThingSize),
                Layout = Layout.Ground(y: -3.8f, width: 9),
                DropOn = [sheet],
                LeavesPicture = false,
                FreshEachRound = true,
            }
        );

        foreach (var round in stage.Rounds)
        {
            var shadow = stage.Prop(round.Lesson.Shown[0], Middle, ThingSize, round.Group);
            var shown = stage
                .Prop(round.Right.Choice.Picture, Middle + BeforeSheet, ThingSize, shadow, order: 3)
                .Hidden();
            stage.Prop(Rod, shown.Position, parent: shown, order: 2);
            (round.Right.Record.targetObjData[0].spriteObject, round.Right.Data.shouldStayVisible) = (shown, false);
            round.Options.ForEach(option => option.Object.Require<TransformAnimation>().multiplier = 3);
            round.Prepare(() => shadow.Play(Motions.PopIn));
            round.Question.Before.Sound(Sounds.Click);
            // What the hand has brought there has no rod.
            round.Skip.Before.Show(shown);
            round.Correct.Before.Play(shadow, Motions.Hop).Sound(Sounds.Applause);
        }
    }
}
