namespace Tembra.Games.Challenge.Game403;

/// <summary>Shows each challenge's options, but keeps the check button back when the packing starts.</summary>
public sealed class Game_403_ChallengeView : ChallengeView
{
    public override void InitNextChallenge()
    {
        var game = uniChallengeControllerInstance;
        foreach (var option in game.Options)
            option.interactionObject.Active =
                game.ChallengeId != Game_403_Challenge_Controller.PackingChallenge
                || Game_403_Interaction_Manager.IsDragged(option);
        game.ResetInteractionOptionTapValue();
    }
}
