/*
 * Stages a drag game in which one of four options on a shelf goes into a frame on the table. Build
 * places the table, frame and squirrel, and gives the controller the avatar's mouth, prepared by
 * SmilingMouth. Correct answers send hearts from the squirrel, which Grows scales from 0.65.
 */
namespace Tembra.Games.Challenge.Game153;

/// <summary>
/// In the playroom, the child shows a little squirrel what keeps us healthy, and it grows big and strong.
/// </summary>
public sealed class Game153Scene() : ChallengeScene(153, Setting.Playroom, new Health(level: 3))
{
    private const float TableTop = -2.7f;
    private const float ShelfTop = 1.3f;

    public override Sprite Icon => Pictures.Squirrel;
    protected override Line Story =>
        new("Our squirrel wants to grow big and strong!", "¡Nuestra ardilla quiere crecer grande y fuerte!");

    protected override void Build(Stage stage)
    {
        stage.HowToPlay = new Line(
            "Drag your answer into the frame, and show it to the squirrel.",
            "Arrastra tu respuesta al marco para que la vea la ardilla."
        );
        stage.Controller(new Game_153_ChallengeController { avatarMouth = SmilingMouth(stage.Cast.AvatarFront) });
        stage.Prop(stage.Furniture.Table(600, 100).WithPivot(0.5f, 0.93f), new Vector2(0, TableTop), order: -8);
        var place = stage.DropZone(new Vector2(-1.7f, TableTop + 1.25f), stage.Furniture.Board(180, 180), size: 2.4f);
        stage.Prop(stage.Furniture.Slot(), place.Position, size: 2, place, order: -4);
        stage.Options(
            new()
            {
                Count = 4,
                Layout = Layout.Shelf(ShelfTop),
                Size = new(2.1f),
                DropOn = [place],
            }
        );
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = false;
        // The empty frame has to be gone before Reunites lines the answers up at shelf height.
        stage.Ending.Before.Fade(place, 0);
        stage.Reunites(round => round.Answer, ShelfTop, step: 1.95f, size: 1.85f);
        var squirrel = stage
            .Standing(Pictures.Squirrel, new Vector2(1.6f, TableTop), size: 2.9f)
            .Animated(Motions.Breathe);
        stage.Grows(squirrel, Sounds.Squeak, from: 0.65f);
        // The hearts start 1.6 above the squirrel's position, and the script waits 0.4 for them.
        stage.Every(round => round.Correct.After).Effect(Fx.Hearts, squirrel.Position + Vector2.UnitY * 1.6f).Wait(0.4);
    }

    /// <summary>The avatar's mouth, with the two shapes that the game asks for beside its own.</summary>
    private static SpriteResolver SmilingMouth(SceneObject avatar)
    {
        var (mouth, shapes) = (avatar.Require<Rig>().Mouth, new SpriteLibrary());
        Sprite? Shape(string label) => mouth.Library.Find(Face.MouthCategory, label);
        // The new library replaces the mouth's own, so the existing labels are copied too;
        // otherwise they would no longer resolve.
        foreach (var (label, _) in Face.Mouths)
            shapes.Add(Face.MouthCategory, label, Shape(label));
        // Both Shape calls run before the assignment, so they still read the old library. Closed
        // takes the first shape of Face.Mouths, Smile the last.
        mouth.Library = shapes
            .Add(Face.MouthCategory, Game_153_ChallengeController.Closed, Shape(Face.Mouths[0].Label))
            .Add(Face.MouthCategory, Game_153_ChallengeController.Smile, Shape(Face.Mouths[^1].Label));
        return mouth;
    }
}
