using Tembra.Games.Kit.Moves;

namespace Tembra.Games.Guided.Game339;

/// <summary>A number on the line, along which a child may count to the one that she means.</summary>
public sealed class NumberFlag : InteractionManager
{
    protected override void SubmitTap() =>
        World.Find<CountedAnswers>()!.Touch(Owner, things: 1, Option!.IsCorrect, choose: base.SubmitTap);
}
