/*
 * Runs the photo screen as three states: the live camera, cropping (isAdjustScreen), and a picture
 * ready to save (snap is set). Open builds the screen, OnStart connects the page's controls, and
 * OnUpdate passes camera frames to the page until the camera is paused. Taking a photo and
 * cropping an upload both end in ShowPicture, which keeps the picture in snap. Turns are counted
 * and mirroring is shown on the page, and Save is what works them into the pixels. The outcome
 * goes to callBack, and Close then removes the screen, except that the dashboard closes it itself
 * after a save.
 */
using SkiaSharp;
using Tembra.Engine.UI;
using static Tembra.App.Avatars.Photos.PhotoAdditionState;

namespace Tembra.App.Avatars.Photos;

/// <summary>
/// What the asking screen is told: whether a photo was saved, and if so its picture, and its file if it has one.
/// </summary>
public delegate void PhotoCallback(bool saved, string path, SKImage? picture);

/// <summary>
/// The photo screen: an adult takes or uploads a picture, turns, brightens or crops it, and saves it.
/// </summary>
public sealed class TakePhotoState : Component
{
    private const string CameraPermission = "android.permission.CAMERA";
    private const string SaveFailure = "Unable to save the photo ";
    private const int FullTurn = 4;
    private const int CanvasOrder = 20;

    public PhotoCallback? callBack;

    private readonly PhotoPage page = new();
    private readonly LiveCamera camera = new();
    private ProfilePicture profilePictureState = ProfilePicture.Default;
    /// <summary>
    /// The picture as it would be saved, but for turning, mirroring and size. Null while the camera
    /// is live or an upload is still being cropped.
    /// </summary>
    private SKImage? snap;
    /// <summary>
    /// What snap was before brightening; null when it is not brightened, which is how ShowPicture
    /// picks the button to offer.
    /// </summary>
    private SKImage? originalColors;
    /// <summary>
    /// Clockwise quarter turns as seen on the screen, from 0 to 3.
    /// </summary>
    private int rotateCount;
    private bool isAdjustScreen;
    private bool isBusy;

    public PhotoAdditionState currentState { get; private set; }

    public int ChildId { get; private set; } = -1;

    private bool IsCaptured => profilePictureState == ProfilePicture.Captured;

    private bool ReturnsToForm => currentState is EDITCHILD_PHOTO or EDITPROFILE_PHOTO;

    /// <summary>As in a mirror.</summary>
    private bool IsShownMirrored => IsCaptured && camera.FacesFront;

    /// <summary>What the second camera took is.</summary>
    private bool IsSavedMirrored => IsCaptured && !camera.IsFirst;

    /// <summary>Lays the photo screen over whatever is showing. It goes with its parent at the latest.</summary>
    public static TakePhotoState Open(
        SceneObject? parent,
        PhotoAdditionState purpose,
        int childId,
        PhotoCallback callBack
    ) =>
        SceneObject.Build(() =>
        {
            // The callback and the purpose are set before the component is added, because OnStart
            // reads the purpose to choose the page's wording.
            var screen = new TakePhotoState { callBack = callBack };
            screen.SetCurrentPhotoAdditionState(purpose, childId);
            var owner = new SceneObject("Photo Screen", parent);
            owner.Add(new Canvas { Order = CanvasOrder, Children = [screen.page] });
            return owner.Add(screen);
        });

    /// <summary>
    /// OnStart reads the purpose once for the page's texts; the ways out of the screen read it
    /// anew.
    /// </summary>
    public void SetCurrentPhotoAdditionState(PhotoAdditionState purpose, int childId) =>
        (currentState, ChildId) = (purpose, childId);

    public void OnInteractionTimeOut() => OnClickBackButton();

    /// <summary>Takes the screen away without a word to the asking one, as the dashboard does after a save.</summary>
    public void Close()
    {
        Owner.Destroy();
        // OnStart hid the main back button. It comes back for the two edit forms, stays hidden
        // after adding a child, and is left as it is for the dashboard.
        if (currentState != DASHBOARD_PHOTO)
            uiController?.backButton.Visible = ReturnsToForm;
    }

    /// <summary>
    /// Paired with the removal in OnDisable; without that the event would go on calling a screen
    /// that is gone.
    /// </summary>
    protected override void OnEnable() => TabManager.OnBackButton += OnClickBackButtonPhoto;

    protected override void OnStart()
    {
        uiController?.backButton.Visible = false;
        page.btn_TakePhoto.Clicked = OnClickTakePhoto;
        page.btn_UploadPhoto.Clicked = OnClickUploadPhoto;
        page.btn_FlipCamera.Clicked = SwitchCamera;
        page.retakeButton.Clicked = OnClickRetakeButton;
        page.btn_RotatePhoto.Clicked = OnClickRotateButton;
        page.brightenImageButtonOn.Clicked = () => WhileBusy(ApplyBrightnessOnImage);
        page.brightenImageButtonOff.Clicked = RemoveBrightnessOnImage;
        page.btn_SavePhoto.Clicked = OnClickSavePhoto;
        page.backButton.Clicked = page.laterButton.Clicked = page.Cancelled = OnClickBackButton;
        page.returnAreaBtn.Clicked = OnClickreturnAreaButton;
        page.croppingSlider.Changed = page.imgCropper.SetScale;
        page.IsForNewChild = currentState is ONBOARD_ADDCHILD_PHOTO or ADDCHILD_PHOTO;
        page.consequence.Text = page.IsForNewChild
            ? "The child has been added. You can add a photo later."
            : "The photo will not be changed.";
        // "No" just hides the question. "Yes" gets its action in Leave, since it depends on the
        // way out that was chosen.
        page.noBtn.Clicked = page.confirmationPanelGameObject.Hide;
        // A routine, since it may wait long for the permission; a picture can be uploaded
        // meanwhile.
        StartRoutine(StartCamera);
    }

    protected override void OnUpdate()
    {
        // False while the camera is paused, so a live frame cannot replace the picture that
        // ShowPicture put up.
        if (!camera.Advance())
            return;
        // Advance has disposed of the frame shown until now, so the page must get the new one at
        // once.
        page.Preview(camera.Frame, camera.FacesFront, quarterTurns: 0);
        page.btn_TakePhoto.Interactable = true;
    }

    protected override void OnDisable()
    {
        TabManager.OnBackButton -= OnClickBackButtonPhoto;
        // Before the camera is disposed, since that also disposes of the frame this sprite may be
        // showing.
        page.image.Sprite = null;
        camera.Dispose();
    }

    private async Task StartCamera()
    {
        if (!Permissions.IsGranted(CameraPermission))
        {
            ShowCamera();
            // After ShowCamera, which writes its own advice and would replace this.
            page.advice.Text = "Allow Tembra to use the camera, or upload a picture from this computer.";
            Permissions.Request(CameraPermission);
            await Wait.Until(() => Permissions.IsGranted(CameraPermission));
            Log.Info("webcam found");
        }

        camera.Reset();
        // During the wait for permission a picture may have been uploaded. The camera is then kept
        // open but paused, so that Retake can go on from it.
        if (snap is null && !isAdjustScreen)
            ShowCamera();
        else
            camera.Pause();
    }

    private void SwitchCamera()
    {
        camera.Switch();
        ShowCamera();
        // ShowCamera moves the focus to another button; it returns here so that the switch can be
        // pressed again.
        Focus.Select(page.btn_FlipCamera);
    }

    private void OnClickTakePhoto()
    {
        if (camera is not { IsPlaying: true, Frame: { } frame })
            return;
        camera.Pause();
        // Set before ShowPicture, which asks IsShownMirrored and so depends on it.
        profilePictureState = ProfilePicture.Captured;
        // The square is a new picture, so it outlives the frame, which the camera disposes of. A
        // frame of 906 by 512 loses 197 pixels on each side.
        ShowPicture(frame.CentredSquare(), page.btn_SavePhoto);
    }

    /// <summary>One file dialog at a time.</summary>
    private void OnClickUploadPhoto()
    {
        (page.problem.Text, page.btn_UploadPhoto.Interactable) = ("", false);
        if (Host.Current.Find<IPictureChooser>() is { } chooser)
            chooser.Choose(OnFileChosen, ReportNoDialog);
        else
            ReportNoDialog();
    }

    private void OnFileChosen(string? path)
    {
        Log.Info("Image path: " + path);
        // The file dialog can outlast the screen. A null path means that nothing was chosen, and
        // just frees the button again.
        if (!this.IsAlive())
            return;
        page.btn_UploadPhoto.Interactable = true;
        if (path is not null)
            WhileBusy(() => OpenAdjustPage(path));
    }

    private void ReportNoDialog()
    {
        if (this.IsAlive())
            (page.problem.Text, page.btn_UploadPhoto.Interactable) = (PhotoPage.NoFileDialog, true);
    }

    private async Task OpenAdjustPage(string path)
    {
        var (picture, problem) = await Background.Run(() => PhotoFile.Load(path));
        // On failure the camera view stays as it was, with the problem added to it.
        if (picture is null)
        {
            Log.Info("Path is invalid");
            page.problem.Text = problem;
            return;
        }

        camera.Pause();
        (profilePictureState, isAdjustScreen) = (ProfilePicture.Uploaded, true);
        page.ShowAdjustPage();
        page.imgCropper.ResetAll(picture);
        Focus.Select(page.imgCropper);
    }

    private void OnClickRetakeButton()
    {
        // Brightening that ended after a retake would bring the dropped picture back through
        // ShowPicture.
        if (isBusy)
            return;
        (profilePictureState, snap, originalColors) = (ProfilePicture.Default, null, null);
        (rotateCount, isAdjustScreen) = (0, false);
        camera.Play();
        ShowCamera();
    }

    private void OnClickRotateButton()
    {
        // The fourth turn gives (3 + 1) % 4 = 0, upright again. No pixels change, so turning
        // repeatedly costs no quality.
        rotateCount = (rotateCount + 1) % FullTurn;
        ShowPicture(snap!, page.btn_RotatePhoto);
    }

    private async Task ApplyBrightnessOnImage()
    {
        var original = snap!;
        var brightened = await Background.Run(original.ApplyBrightness);
        // Set before ShowPicture, so that it offers to undo, and after the work, so that a failure
        // leaves the picture unbrightened.
        originalColors = original;
        ShowPicture(brightened, page.brightenImageButtonOff);
    }

    /// <summary>
    /// Brings the old picture back instead of darkening the new one, which could not restore it:
    /// pixels whose brightest channel is 160 or 200 both end at 204.
    /// </summary>
    private void RemoveBrightnessOnImage()
    {
        (var original, originalColors) = (originalColors!, null);
        ShowPicture(original, page.brightenImageButtonOn);
    }

    private void OnClickSavePhoto()
    {
        // The first press on an upload crops it and shows the result; the next one saves.
        if (isAdjustScreen)
        {
            isAdjustScreen = false;
            ShowPicture(page.imgCropper.CroppedImage(), page.btn_SavePhoto);
        }
        else if (snap is not null && !isBusy)
            Save(snap);
    }

    private void Save(SKImage picture)
    {
        // In a mirror image, what was turned one way is seen to turn the other way.
        var turns = IsShownMirrored == IsSavedMirrored ? rotateCount : (FullTurn - rotateCount) % FullTurn;
        // Flipping comes before turning, as the count was worked out for that order. On a
        // front-facing first camera, shown mirrored but saved plain, one turn on the screen
        // becomes (4 - 1) % 4 = 3; no turn stays 0.
        var photo = HandlePlatformCasesForCapturedPhoto(picture).RotateTexture(turns).Resized(PhotoFile.Side);
        // The file is written first, but the picture is handed over even when that gave "". The
        // message appears when the asking screen's callback throws.
        if (!TryHandOver(TryWrite(photo), photo))
            overlayController?.ShowMessage("Photo Not Saved", "The photo could not be saved. Please try again.");
        // The callback may already have closed this screen, and the dashboard does so itself.
        if (currentState != DASHBOARD_PHOTO && this.IsAlive())
            Close();
    }

    private SKImage HandlePlatformCasesForCapturedPhoto(SKImage picture) =>
        IsSavedMirrored ? picture.MyFlipPixels() : picture;

    private bool TryHandOver(string path, SKImage photo)
    {
        try
        {
            callBack?.Invoke(true, path, photo);
            return true;
        }
        catch (Exception error)
        {
            Settings.LogException(SaveFailure, error);
            return false;
        }
    }

    /// <summary>
    /// The photo's file, or "" when it cannot be written. The asking screen has the picture all the same.
    /// </summary>
    private static string TryWrite(SKImage photo)
    {
        try
        {
            var path = PhotoFile.Save(photo);
            Settings.DebugLog("Save Path Phot0 : " + path);
            return path;
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.LogException(SaveFailure, error);
            return "";
        }
    }

    private void OnClickBackButton()
    {
        // While cropping, back leads to the live camera without a question; elsewhere it leaves
        // the screen.
        if (isAdjustScreen)
            OnClickRetakeButton();
        else
            Leave(OnCLickCancelPhoto);
    }

    /// <summary>A form that asked for the photo leads on by itself, since it knows what has been typed there.</summary>
    private void OnClickreturnAreaButton() =>
        Leave(() =>
        {
            // Cancelling comes first: for a form, Close makes the main back button visible again
            // before it is clicked.
            OnCLickCancelPhoto();
            if (ReturnsToForm)
                uiController?.backButton.Click();
            else
                uiController?.GoToTeacherControlPanelState();
        });

    private void OnClickBackButtonPhoto()
    {
        // Acts when the page itself holds the focus, not something laid over it.
        if (Focus.Trap == page)
            OnClickBackButton();
    }

    /// <summary>Asks first when there is a picture to lose.</summary>
    private void Leave(Action goOn)
    {
        // An upload being cropped is not in snap yet, but would be lost as well.
        if (snap is null && !isAdjustScreen)
        {
            goOn();
            return;
        }

        // Set anew at each question, because the ways out share one dialog.
        page.yesBtn.Clicked = goOn;
        page.confirmationPanelGameObject.Show();
    }

    private void OnCLickCancelPhoto()
    {
        // The dashboard is not told of a cancelled photo; other screens get false, no path and no
        // picture.
        if (currentState != DASHBOARD_PHOTO)
            callBack?.Invoke(false, "", null);
        if (this.IsAlive())
            Close();
    }

    private void ShowCamera()
    {
        page.ShowCamera(camera.IsOpen);
        page.Preview(camera.Frame, camera.FacesFront, quarterTurns: 0);
        // A camera just opened has no frame yet; OnUpdate enables the button when the first
        // arrives.
        page.btn_TakePhoto.Interactable = camera.Frame is not null;
        page.btn_FlipCamera.Interactable = camera.CanSwitch;
        Focus.Select(camera.IsOpen ? page.btn_TakePhoto : page.btn_UploadPhoto);
    }

    private void ShowPicture(SKImage picture, Control focus)
    {
        // The one place where snap receives a picture. Callers set the source, the turns and
        // originalColors beforehand, since the preview and the buttons follow from them.
        snap = picture;
        page.ShowPicture(isBrightened: originalColors is not null);
        page.Preview(picture, IsShownMirrored, rotateCount);
        Focus.Select(focus);
    }

    /// <summary>The picture cannot be dropped or saved while work on it is going on.</summary>
    private void WhileBusy(Func<Task> work)
    {
        // A second request is dropped, not queued.
        if (isBusy)
            return;
        isBusy = true;
        StartRoutine(async () =>
        {
            try
            {
                await work();
            }
            finally
            {
                // Also reached when the work throws; otherwise retaking, saving and uploading
                // would be refused from then on.
                isBusy = false;
            }
        });
    }
}
