/*
 * Sends the child after Sovi through a row of places, one step for each answered or skipped
 * challenge. Build lays a changeable picture over the backdrop and makes two figures: one that
 * peeks from a bush during the rounds and one kept hidden for the ending. Game010_OverrideScript
 * changes the place and fades the peeking figure after each challenge, and the rounds' Prepare
 * steps bring it back. At the end the script swaps the figures and shows the beach, and the ending
 * section lets Sovi hop in.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game1010;

/// <summary>
/// Sovi runs off to hide, and each card with the right number of dots leads a step nearer, from the city to the beach.
/// </summary>
public sealed class Game1010Scene() : ChallengeScene(1010, Setting.City, new MatchTheNumeral(level: 2))
{
    private static readonly Vector2 Hedge = new(1.7f, -1.95f);

    protected override Line Story =>
        new(
            "Sovi is playing hide and seek. The signs show the way!",
            "Sovi juega a las escondidas. ¡Los letreros muestran el camino!"
        );

    protected override void Build(Stage stage)
    {
        // Starts with the same picture as the backdrop behind it. The script changes only this
        // renderer, and compares the next place with it to skip a fade when nothing changes.
        var place = stage.Prop(Setting.Picture, Vector2.Zero, parent: stage.Backdrop, order: 1).Picture();
        place.SortingLayer = SortingLayer.Backdrop;
        var peeking = Peeking(stage);
        // Shows the figure again, since the script hides it when a challenge is over, and changes
        // sides: x = 1.7 for indexes 0, 2 and 4, and -1.7 for 1 and 3.
        foreach (var round in stage.Rounds)
            round.Prepare(() =>
                (peeking.Active, peeking.Position) = (true, round.Index % 2 == 0 ? Hedge : Hedge with { X = -Hedge.X })
            );
        // The figure for the ending, apart from the peeking one; the script activates it only when
        // the end animation starts.
        var sovi = Character.Sovi.Create();
        stage.Controller(
            new Game010_OverrideScript
            {
                Background = place,
                BGSprites =
                [
                    Setting.Market.Picture,
                    Setting.Park.Picture,
                    Setting.Meadow.Picture,
                    Setting.Field.Picture,
                    Setting.Harbour.Picture,
                ],
                EndGame = Setting.Beach.Picture,
                SoviPeela = peeking,
                Sovi = sovi.Owner.Hidden(),
                SoviMouth = sovi.Mouth,
            }
        );
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Motion = Motions.Bob,
                Area = Bounds.Around(new(0, 2.75f), new(4.4f, 2.7f)),
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.6f, 3.2f),
                Layout = Layout.Ground(y: -3.9f),
            }
        );
        stage.Reunites(
            round =>
                Cards
                    .Blank(Hue.At(round.Index), 260, 150)
                    .With(Groups.Line(round.Lesson.Shown[0], round.Right.Choice.Picture)),
            level: -4.6f,
            size: 1.75f
        );
        // The script has put Sovi at (-5, -5) at full size by then, so the hop comes in from the
        // lower left.
        stage
            .Ending.Before.Move(sovi.Owner, new Vector2(0, -3.1f), 0.9, hop: 1.5f)
            .Sound(Sounds.Boing)
            .Wait(1)
            .Gesture(sovi, Gestures.Wave);
        stage.Ending.Speech.Say(
            new Line("You found me! What a long way you have come!", "¡Me encontraste! ¡Qué camino tan largo!"),
            Speaker.Friend
        );
    }

    private static SceneObject Peeking(Stage stage)
    {
        var hiding = new SceneObject("Sovi peeking", stage.Play) { Position = Hedge };
        // Makes figure and bush sort as one thing against the rest of the scene.
        hiding.Add(new SortingGroup());
        var figure = Character.Sovi.Create(hiding).Owner;
        (figure.LocalPosition, figure.Scale, figure.Require<SortingGroup>().SortingLayer) = (
            new Vector2(0, 0.1f),
            new Vector2(0.8f),
            SortingLayer.Default
        );
        // Order 1 draws the bush over the figure. As a child of the same object it moves along
        // when the hiding place changes sides.
        stage.Prop(
            Drawn.Sprite("hiding bush", s => s.RoundBush(0, 8, 220, 122, Paints.Leaves)),
            Hedge,
            parent: hiding,
            order: 1
        );
        return hiding;
    }
}
