using Tembra.Games.Mechanics.Slots;

namespace Tembra.Games.Challenge.Game578;

/// <summary>The place for one season.</summary>
public sealed class Game_578_ContainerScript : ContainerScript;

public sealed record Game_578_ContainerManager(Game_578_ContainerScript[] containerScript_Game_578);

/// <summary>Keyboard play in which a season keeps the focus when it is put down.</summary>
public sealed class Override_Game_578_KeyboardAccessibilityManagerGenericScript : ContainerKeyboard
{
    public required Game_578_ContainerManager game578ContainerManger;

    protected override IReadOnlyList<ContainerScript> Containers => game578ContainerManger.containerScript_Game_578;

    public override void InteractWithDDGameObject()
    {
        if (!initDrag)
        {
            base.InteractWithDDGameObject();
            return;
        }
        PutDown(tempHighlightedObject);
        initDrag = false;
    }
}
