namespace Tembra.Games.Challenge.Game205;

/// <summary>A hippo. What dips under the finger is the answer in its mouth.</summary>
public sealed class Game205_InteractionManager : InteractionManager
{
    public override void Tap()
    {
        if (!TakesTap)
            return;
        if (effectManagerInstance.isMouseOverEffect)
            Run(() => VisualEffetManager.MouseOverEffect(Owner.Part(HippoArt.AnswerPath)));
        SubmitTap();
    }
}
