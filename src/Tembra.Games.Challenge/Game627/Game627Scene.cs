/*
 * Builds a quiz on a story book at a harbour, with answers on crates and a coin for each round.
 * Adapted leaves the lesson's rounds alone except for the last, which becomes a search for three
 * things. Build makes the book before the controller that needs its cover, then the crates, and
 * then adds steps to the script, among them a retelling of the whole story before the last
 * question.
 */
using Tembra.Games.Challenge.Sets.Covers;

namespace Tembra.Games.Challenge.Game627;

/// <summary>At the harbour, the child opens a book about a treasure hunt, and each answer earns a gold coin.</summary>
public sealed class Game627Scene() : ChallengeScene(627, Setting.Harbour, new PageByPage(level: 2))
{
    private static readonly Line Treasures = new(
        "Cat got a map, a key and a crown.",
        "Gato consiguió un mapa, una llave y una corona."
    );

    public override Sprite Icon => Pictures.TreasureChest;
    protected override int RoundCount => ChallengeControllerOverride_Game627.FindThreeChallenge;

    protected override Line Story =>
        new("This book is about a hunt for treasure.", "En este libro, Gato busca un tesoro.");

    /// <summary>
    /// Rounds 1 to 4 pass unchanged. Round 5 is replaced whole, and its three right pictures must
    /// agree with the count the controller sets for that challenge.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge < RoundCount
            ? round
            : new()
            {
                Question = new(
                    "What did Cat get on his trip? Find three things.",
                    "¿Qué consiguió Gato en su viaje? Busca tres cosas."
                ),
                Hint = Treasures,
                Explanation = Treasures,
                Reminder = Treasures,
                Right = Choices.Of([Pictures.Map, Pictures.Key, Pictures.Crown]),
                Wrong = Choices.Of([Pictures.Drum, Pictures.Shoe]),
            };

    protected override void Build(Stage stage)
    {
        var book = stage.ClosedBook(Hue.Red, new InteractionManagerOverride_Game627());
        var game = stage.Controller(new ChallengeControllerOverride_Game627 { introBookTransform = book.Cover });
        OptionStyle crates = new()
        {
            OnHue = FrameProps.Crate,
            Size = new(2.3f),
            Layout = Layout.Ground(-2.9f, width: 10.6f),
            Input = () => new InteractionManagerOverride_Game627(),
            Mark = Marks.Tick,
        };
        // The two conditions split the rounds between the sets without overlap: 1 to 4 get four
        // crates, and round 5 gets five, for its 3 right and 2 wrong pictures.
        stage.Options(crates with { Count = 4, In = round => round.Number < RoundCount });
        stage.Options(crates with { Count = 5, In = round => round.Number == RoundCount });

        stage.Intro.After.OpensToTaps(book.Cover);
        stage.ReadsOnceOpened(game, book);
        // The last question is about the whole story, which is heard once more.
        var retelling = stage.Rounds[^1].Question.Before;
        // The index starts at 0, but position 0 of the book is the one it is turned back to
        // afterwards, so the first page is index 0 + 1.
        foreach (var (index, page) in ((StoryBook)Lesson).Pages.Index())
            retelling.TurnsTo(book, index + 1).Say(page.Words);
        retelling.TurnsTo(book, 0);
        // The steps are written before play, when nobody knows which crates will be marked, so
        // each option of the last round gets one.
        foreach (var option in stage.Rounds[^1].Options)
            stage.Rounds[^1].Correct.After.Signal(() => game.FaceOutReward(option.Mark.Picture()), "clear a mark");
        stage.Every(round => round.Correct.Before).Signal(game.UpdateAnswerObjRotation);
        stage.Gathers(
            round =>
                stage.Prop(Pictures.Coin, new Vector2(stage.InRow(round, step: 0.8f), -3.5f), size: 0.7f, order: 30),
            Sounds.Coin
        );
        // The last round is left out because it has three right answers and not one.
        stage.Reunites([Actor.Cat.Portrait, .. stage.Rounds.SkipLast(1).Select(round => round.Answer)], level: -2.9f);
    }
}
