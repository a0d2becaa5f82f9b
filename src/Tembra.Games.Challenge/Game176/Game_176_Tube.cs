using Tembra.Games.Kit.Moves;

namespace Tembra.Games.Challenge.Game176;

/// <summary>A tube that may be chosen, or whose balls may just be counted with a finger.</summary>
public sealed class Game_176_Tube : InteractionManager
{
    protected override void SubmitTap() =>
        World
            .Find<CountedAnswers>()!
            .Touch(
                Owner,
                Owner.Children.Sum(places => places.Children.Count),
                Option!.IsCorrect,
                choose: base.SubmitTap
            );
}
