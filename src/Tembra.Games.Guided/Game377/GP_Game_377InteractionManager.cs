using static Tembra.Games.Guided.Game377.GP_Game_377ChallengeController;

namespace Tembra.Games.Guided.Game377;

/// <summary>
/// The pink button, or a loose one, which is dragged to the basket in the last challenge and wrong to press before.
/// </summary>
public sealed class GP_Game_377InteractionManager : GameOption<GP_Game_377ChallengeController>, IDraggable
{
    public bool inBasket;

    public bool CanBeDragged =>
        IsDraggable && Game.ChallengeId == DraggingChallenge && StaticGameValues.CanClickGameOptions;

    public override void Tap()
    {
        base.Tap();
        if (!IsDraggable || CanBeDragged || !StaticGameValues.CanClickGameOptions)
            return;

        PlayPressEffect();
        Game.Wiggles.Shake(Owner);
        Game.WrongAnswer(sequanceId);
    }

    protected override void PickUp()
    {
        if (CanBeDragged)
            base.PickUp();
    }

    protected override void Drop(SceneObject? zone)
    {
        inBasket = Touches(Game.Basket);
        if (inBasket)
            Game.AddButton(sequanceId);
        else
            Game.SendHome(Owner, reopenInput: true);
    }
}
