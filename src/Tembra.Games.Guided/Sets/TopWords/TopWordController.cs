namespace Tembra.Games.Guided.Sets.TopWords;

/// <summary>A word stands at the top. A challenge that is given up forgets its mistakes.</summary>
public abstract class TopWordController : GuidedController
{
    protected override Task OnThirdMistake()
    {
        wrongAnsGivenCount = 0;
        return base.OnThirdMistake();
    }
}
