namespace Tembra.Games.Guided.Game623;

/// <summary>An option, or the book. Neither dips under a tap.</summary>
public sealed class Override_GP_Game_623_InteractionManager : GameOption<Override_GP_Game_623_ChallengeController>
{
    public bool isBookObject;

    public override void Tap()
    {
        if (!TakesTap)
            return;
        if (isBookObject)
            Game.OnBookClicked();
        else
            SubmitTap();
    }
}

/// <summary>Never redraws a focus frame that an object has already.</summary>
public sealed class Override_GP_Game_623_SpriteBorder : SpriteBorder
{
    public override void UpdateBorder(SceneObject obj)
    {
        if (obj.Get<FocusFrame>() is null)
            base.UpdateBorder(obj);
    }
}
