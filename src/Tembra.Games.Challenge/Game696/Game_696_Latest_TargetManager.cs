namespace Tembra.Games.Challenge.Game696;

/// <summary>A socket. In the endless challenge, a copy goes by the name of the picture that it was made from.</summary>
public sealed class Game_696_Latest_TargetManager : SlotSensor
{
    public override bool IsCorrectObjPlaced =>
        World.Find<GameController>()?.currentChallengeId == Override_Game_696_ChallengeController.EndlessChallenge
            ? CollidingObj?.Name == CorrectObj.Name
            : base.IsCorrectObjPlaced;
}
