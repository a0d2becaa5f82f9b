/*
 * Builds a guessing game in which a shadow on a sheet is matched with the picture that casts it,
 * by tapping and, in one round, by dragging. Each round gets its own shadow in the middle of the
 * sheet, which is the drop target in the dragged round, and a hidden pair: the right picture and a
 * second copy of the shadow. Once the round's gap is filled, the pair replaces the shadow in the
 * middle, and the controller fades the right option away.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game268;

/// <summary>
/// At the camp's shadow theatre, the child tells what hides behind the sheet, and the lamp then shows it.
/// </summary>
public sealed class Game268Scene() : ChallengeScene(268, Setting.Campsite, new Shadows(level: 3))
{
    private const float ShadowSize = 2.5f;
    private static readonly Vector2 SheetPlace = new(0, 1.7f);

    /// <summary>How far whoever comes there, and the shadow behind, move apart to be seen both.</summary>
    private static readonly Vector2 Apart = new(0.55f, 0.04f);

    protected override Line Story => new("Welcome to our shadow show!", "¡Bienvenidos a nuestro teatro de sombras!");

    private static Sprite Sheet =>
        Drawn.Sprite(
            "shadow theatre",
            s =>
            {
                s.Shadow(-259, 250, 28);
                s.Shadow(259, 250, 28);
                s.Bold(Box(250, -170, 18, 422, 8).Paired, Paints.Bark, 3);
                s.Bold(Box(-250, -150, 500, 300, 10), 0xFFE9B8, 4);
                s.Glow(0, 0, 146, Ink.White);
                s.Curtains(0, -152, 510, 304, Paints.Cherry);
            }
        );

    protected override void Build(Stage stage)
    {
        // Those who were on before take a bow.
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => round.Lesson.Right[0].Picture),
            level: -3.7f,
            step: 2.2f
        );
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        var game = stage.Controller(new G268_Challenge_Override());
        stage.Prop(Sheet, SheetPlace, order: -12);
        // The list runs in the order of the rounds, so a round's Index finds its shadow both for
        // the drag and for the reveal.
        var shadows = stage.Each(round => stage.DropZone(SheetPlace, round.Lesson.Shown[0], ShadowSize, round.Group));
        var dragged = stage.Rounds[G268_Challenge_Override.DragChallenge - 1];
        stage.OptionsDraggedOnce(
            new()
            {
                On = Holders.Stone,
                Size = new(2.7f, 2.3f),
                Layout = Layout.Ground(y: -3.7f),
                LeavesPicture = false,
                Input = () => new G268_Interaction_Override(),
            },
            dragged,
            shadows[dragged.Index],
            new Line("Drag it onto its shadow.", "Arrastra tu respuesta a su sombra.")
        );
        // The script of these options requires the pulse when one is pressed, to stop it, so each
        // of them must have one.
        dragged.Options.ForEach(option => option.Object.Add(new ObjPulse { invOmega = 1.2f, amplitude = 0.04f }));
        dragged.Right.Data.shouldStayVisible = false;
        foreach (var round in stage.Rounds)
        {
            // It steps onto the sheet, in front of its shadow.
            var shadow = shadows[round.Index];
            // The picture stands at (-0.55, 1.66) and the second shadow at (0.55, 1.74), with the
            // picture drawn in front.
            var actor = stage
                .Prop(round.Right.Choice.Picture, SheetPlace - Apart, ShadowSize, round.Group, order: 1)
                .Hidden();
            var aside = stage.Prop(round.Lesson.Shown[0], SheetPlace + Apart, ShadowSize, round.Group).Hidden();
            // All three change in one step, so that the shadow seems to move aside.
            round.FillsGap(() => (shadow.Active, actor.Active, aside.Active) = (false, true, true), at: actor);
            round.Correct.Before.Sound(Sounds.Magic);
            round.Correct.After.Signal(game.FadeOppObject).Play(actor, Motions.Wobble).Wait(0.7);
        }
    }
}
