using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Game343;

/// <summary>A thing to sort. It goes back unless it is let go over one of the two targets.</summary>
public sealed class Game343_InteractionManagerOverride : CarriedPiece
{
    protected override void LetGo()
    {
        var game = (Game343_ChallengeOverride)challengeControllerInstance;
        var target = ((SceneObject[])[game.LeftTarget, game.RightTarget])
            .Where(IsOver)
            .MinBy(side => Math.Abs(side.Position.X - Owner.Position.X));
        if (target is null)
            FlyHome();
        else
            game.CheckForDDCorrectAnswer(Owner, target, sequanceId);
    }
}
