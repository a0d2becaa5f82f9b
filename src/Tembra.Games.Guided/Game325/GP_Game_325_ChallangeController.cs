using Tembra.Games.Guided.Sets.BookIntros;

namespace Tembra.Games.Guided.Game325;

/// <summary>
/// One tap opens a book that then reads itself. Until then the instruction is repeated after every idle spell.
/// </summary>
public sealed class GP_Game_325_ChallangeController : BookIntroController
{
    private double bookTouchedTime;

    public override PlayRules PlayRules { get; } =
        PlayRules.FramedCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };
    protected override double WaitingSince => bookTouchedTime;
    protected override double PageTurnTime => challengeInfoHolder[0].challangeData.challangeFailedPromptTime;
    protected override double InstructionTime => challengeInfoHolder[0].challangeData.challangeSkiptTime;

    public void NextPage()
    {
        WaitForBook();
        notPrompt = true;
        if (count++ == 0)
            bookTouchedTime = Clock.Time;
    }
}

/// <summary>The book, which a tap opens.</summary>
public sealed class GP_Game_325_InteractionManager : GameOption<GP_Game_325_ChallangeController>
{
    public GP_Game_325_InteractionManager() => instead = game => game.LoadNextPage();
}
