namespace Tembra.Games.Assessment.Game003;

/// <summary>An option that sinks while it is held. Its first target, where it has one, is hidden meanwhile.</summary>
public sealed class Refresh_EE_Game_003InteractionManager : GameOption<Refresh_EE_Game_003ChallengeController>
{
    private const float HeldScale = 0.95f;

    private SceneObject? RaisedLook => Option?.targetObjData.FirstOrDefault()?.targetObject;

    public override void Press()
    {
        Owner.Scale *= HeldScale;
        RaisedLook?.Active = false;
        base.Press();
    }

    public override void Release()
    {
        Owner.Scale = Vector2.One;
        RaisedLook?.Active = true;
        base.Release();
    }

    public override void Tap()
    {
        if (!TakesTap)
            return;
        if (Game.DipsOnTap(sequanceId))
            PlayPressEffect();
        SubmitTap();
    }
}
