using Tembra.Games.Sets.SeveralPicks;

namespace Tembra.Games.Assessment.Game010;

/// <summary>In the mushroom glade, the child stars the capital and the small form of a letter on a line of cards.</summary>
public sealed class Game010Scene() : CheckUpScene(10, Setting.MushroomGlade, new LetterPairs(level: 1))
{
    protected override Line Story => new("The elves have hung up their cards!", "¡Los duendes colgaron sus tarjetas!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new EE_Game_010_Refresh_ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                avatarAnimator = stage.Cast.AvatarFront.Require<Animator>(),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Photo,
                Size = new(2.4f, 2.8f),
                Layout = Layout.WashingLine(y: 2),
                Mark = Marks.Star,
            }
        );
        stage.TakesSeveralPicks();
        var pointing = stage.Every(round => round.Question.After);
        foreach (var _ in stage.OptionObjects())
            pointing.Signal(game.oppObjWiggle).Wait(Wiggler.ShakeTime);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutAllCard);
    }
}
