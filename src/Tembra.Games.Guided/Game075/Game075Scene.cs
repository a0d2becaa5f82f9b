/*
 * Gives each right shirt a hidden copy and a timeline section of its own. The section swaps the
 * option for the copy, drops the copy into the basket and goes on to the round's correct part.
 * After a round the pair sinks to make room, and at the end the pairs line up in the grown basket.
 * The controller only needs the start of the extra prompt.
 */
namespace Tembra.Games.Guided.Game075;

/// <summary>On wash day, the child finds the two shirts with the same letter, and they drop into the basket.</summary>
public sealed class Game075Scene() : GuidedScene(75, Setting.Farm, new LetterPairs(level: 2))
{
    private const double DropTime = 0.6;
    private const double SinkTime = 0.4;

    /// <summary>How much larger the full basket is when the game ends.</summary>
    private const float Grown = 1.3f;

    private static readonly Vector2 Basket = new(0, -3.5f);
    private static readonly Line OneFound = new("You found one.", "Ya encontraste una.");

    public override Sprite Icon => Holders.Shirt(Hue.Blue).With(Rounds[0].Right[0].Picture);
    protected override Line Story =>
        new("The shirts are dry. Help me fill the basket!", "La ropa está seca. ¡Ayúdame a llenar la canasta!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var first = stage.Rounds[0];
        // Made before the controller, which takes its start as specialPromptTime and uses it in
        // place of the usual prompt time after one right answer in challenge 1.
        var prompt = first.Section("prompt for the second", game => game.PromptFinished);
        prompt.Speech.Say(OneFound + Patter.MoreToFind);
        stage.Controller(new GP_Game_075_ChallengeController { specialPromptTime = prompt.Start });
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.LooseShirt,
                Layout = Layout.WashingLine(),
                Motion = Motions.Sway,
            }
        );
        var basket = stage.Standing(stage.Furniture.DeepBasket, Basket, size: 3.2f);
        // A falling copy has order 20, above the pegs at 15 and below this front at 30, so it
        // passes before the line and ends up inside the basket.
        stage.Prop(stage.Furniture.DeepBasketFront.OnItsFeet(), Basket, size: 3.2f, basket, order: 30);
        // The shirts' final offsets are multiplied by the same Grown over the same SinkTime, so
        // they keep their places while the basket grows.
        stage.Ending.Before.Scale(basket, Grown, SinkTime);
        foreach (var round in stage.Rounds)
        foreach (var shirt in round.Options)
        {
            var size = shirt.Look!.Whole.Size;
            stage.Prop(Holders.Pegs.Fitted(size.X, size.Y), shirt.Home, parent: round.Group, order: 15);
        }
        foreach (var round in stage.Rounds)
        foreach (var (index, shirt) in round.Options.Where(option => option.IsRight).Index())
        {
            shirt.Data.shouldStayVisible = false;
            var fall = round.Section("a shirt falls");
            var taken = stage.Prop(shirt.Look!.Whole, shirt.Home, order: 20).Hidden();
            // The same steps serve the played fall and the skipped round, so both leave the copy
            // in the basket and the option switched off.
            Steps
                .Together([fall.Before, round.Skip.After])
                .Signal(() => (shirt.Object.Active, taken.Active) = (false, true), "the pegs let go")
                .Sound(Sounds.Whoosh)
                .Move(taken, Basket + new Vector2(1.2f * index - 0.6f, 1.75f), DropTime, hop: 0.6f)
                .Scale(taken, 0.75f, DropTime)
                .Wait(DropTime);
            fall.Then(round.Correct);
            // In the end both shirts of every pair look out of the basket, one above the other.
            stage
                .Ending.Before.Signal(() => taken.Picture().Order = 1 + 10 * index, "sort the shirts")
                .Move(taken, Basket + Grown * new Vector2(stage.InRow(round, 0.58f), 2.15f - 0.6f * index), SinkTime)
                .Scale(taken, Grown * 0.4f, SinkTime);
            shirt.Data.interactionTimeOnTimeline = fall.Start;
            if (round == stage.Rounds[^1])
                continue;
            // It makes room for the next ones, which lie before it.
            var place = new Vector2(1.3f * index - 0.65f + 0.1f * (round.Index - 1.5f), 1.2f);
            // A pair lands at y -1.75 and sinks here to -2.3. Later rounds get a higher order and
            // cover it.
            round
                .Solved.After.Move(taken, Basket + place, SinkTime)
                .Signal(() => taken.Picture().Order = round.Number, "lie at the back");
        }
    }
}
