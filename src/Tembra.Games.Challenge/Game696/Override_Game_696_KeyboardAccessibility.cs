namespace Tembra.Games.Challenge.Game696;

/// <summary>A socket, as the keyboard sees it.</summary>
public sealed class Game_696_Latest_ContainerScript : ContainerScript;

public sealed record Game_696_Latest_ContainerManager(Game_696_Latest_ContainerScript[] Game696GameContainerScripts);

/// <summary>Keyboard play among the letters, their copies and the sockets.</summary>
public sealed class Override_Game_696_KeyboardAccessibility() : ContainerKeyboard(new() { FollowsThings = true })
{
    public required Game_696_Latest_ContainerManager ContainerManger;

    protected override IReadOnlyList<ContainerScript> Containers => ContainerManger.Game696GameContainerScripts;

    /// <summary>A copy is new to the keyboard, and has no frame yet.</summary>
    public override void HighlightAndUnHighlightOption(SceneObject? obj)
    {
        if (obj.IsAlive() && obj.Tag == FocusTags.GameOptionsDD)
            spriteBorder.UpdateBorder(obj);
        base.HighlightAndUnHighlightOption(obj);
    }

    /// <summary>A letter that is thrown away takes the drag with it.</summary>
    protected override void OnUpdate()
    {
        if (initDrag && !tempHighlightedObject.IsAlive())
            ResetTempHighlightedObject();
        base.OnUpdate();
    }
}
