/*
 * Builds the dressing room's object tree and wires its parts by hand. The stage, gear and wardrobe
 * canvas come first, because the controller, the keyboard manager and the state that runs the
 * visit take them as ready references.
 */
namespace Tembra.App.Avatars.Dressing;

/// <summary>The scene of the dressing room.</summary>
public sealed class DressingRoomScene : SceneRecipe
{
    public override string Name => Constants.DRESSING_ROOM_SCENE;

    public override void Build()
    {
        var stage = new DressingRoomStage();
        var gear = Fixtures.Gear();
        var ui = new SceneObject("Wardrobe").Add(new DressingRoomUI());
        var room = new SceneObject("Dressing Room");
        room.Add(new Intermission());
        // Add hands back the component it was given, so the same controller can go to both the
        // keyboard manager and the state below.
        var panels = room.Add(
            new DressingRoomController
            {
                uiElements = ui,
                dressingRoomGrid = new DressingRoomGrid(ui),
                stage = stage,
                audios = room.Add(new DressingRoomAudio()),
            }
        );
        room.Add(
            new DressingRoomStateNew
            {
                dressingRoomController = panels,
                keyboard = room.Add(new DressingRoomKeyboardManager { panels = panels, gearController = gear }),
                voice = new AvatarVoice(room, stage.Front),
                avatarCaptureObj = AvatarCapture.Create(stage.Front),
            }
        );
    }
}
